/** In lower case; the photos of a module hold a `Landscape`. */
export const PhotoLandscape = {
  LEFT: 'left',
  RIGHT: 'right',
} as const;

export type PhotoLandscape = (typeof PhotoLandscape)[keyof typeof PhotoLandscape];
