/** The side to which the phone was turned for a photo. */
export const PhotoLandscape = {
  LEFT: 'left',
  RIGHT: 'right',
} as const;

export type PhotoLandscape = (typeof PhotoLandscape)[keyof typeof PhotoLandscape];
