/**
 * How a module is photographed: from far enough away in one photo, from too near in up to three photos
 * that are stitched, or a chest freezer from above.
 */
export const PhotoMode = {
  SUFFICIENT: 'SUFFICIENT',
  INSUFFICIENT: 'INSUFFICIENT',
  HORIZONTAL: 'HORIZONTAL',
} as const;

export type PhotoMode = (typeof PhotoMode)[keyof typeof PhotoMode];

/** The word of each `PhotoMode` in photo file names, in the same order. */
export const PhotoModeFile = {
  STANDARD: 'STANDARD',
  STITCH: 'STITCH',
  HFREEZER: 'HFREEZER',
} as const;

export type PhotoModeFile = (typeof PhotoModeFile)[keyof typeof PhotoModeFile];

export const JobDisplayType = {
  SHELF: 'SHELF',
  EXTRA_DISPLAY: 'EXTRA_DISPLAY',
  FREEZER: 'FREEZER',
  HORIZONTAL_FREEZER: 'HORIZONTAL_FREEZER',
} as const;

export type JobDisplayType = (typeof JobDisplayType)[keyof typeof JobDisplayType];

export const ModuleTags = {
  LENS_ULTRAWIDE: 'LENS_ULTRAWIDE',
  LENS_NORMAL: 'LENS_NORMAL',
  PROTOCOL_DISTANCE: 'PROTOCOL_DISTANCE',
  PROTOCOL_NO_DISTANCE: 'PROTOCOL_NO_DISTANCE',
  PROTOCOL_FREEZER: 'PROTOCOL_FREEZER',
} as const;

export type ModuleTags = (typeof ModuleTags)[keyof typeof ModuleTags];

/** Which kind of module the photo validation lists. */
export const ScreenMode = {
  Module: 'Module',
  Freezer: 'Freezer',
} as const;

export type ScreenMode = (typeof ScreenMode)[keyof typeof ScreenMode];

export const ValidationStatus = {
  NOT_PROCESSED: 'NOT_PROCESSED',
  UPLOADING: 'UPLOADING',
  PROCESSING: 'PROCESSING',
  APPROVED: 'APPROVED',
  REJECTED: 'REJECTED',
  UPLOAD_ERROR: 'UPLOAD_ERROR',
} as const;

export type ValidationStatus = (typeof ValidationStatus)[keyof typeof ValidationStatus];

/** Why the recognition service rejects a module's photos. */
export const ValidationProblems = {
  BAD_ANGLE: 'BAD_ANGLE',
  BAD_FOCUS: 'BAD_FOCUS',
  NOT_A_SHELF: 'NOT_A_SHELF',
  OUT_OF_FRAME: 'OUT_OF_FRAME',
  LOW_QUALITY: 'LOW_QUALITY',
  STITCH_FAILED: 'STITCH_FAILED',
  OTHER: 'OTHER',
} as const;

export type ValidationProblems = (typeof ValidationProblems)[keyof typeof ValidationProblems];
