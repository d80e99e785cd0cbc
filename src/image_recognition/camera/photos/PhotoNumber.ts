/** The place of a photo in its stitched module. */
export const PhotoNumber = {
  FIRST: 1,
  SECOND: 2,
  THIRD: 3,
} as const;

export type PhotoNumber = (typeof PhotoNumber)[keyof typeof PhotoNumber];
