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
