/** The word of each `PhotoMode` in photo file names, in the same order. */
export const PhotoModeFile = {
  STANDARD: 'STANDARD',
  STITCH: 'STITCH',
  HFREEZER: 'HFREEZER',
} as const;

export type PhotoModeFile = (typeof PhotoModeFile)[keyof typeof PhotoModeFile];
