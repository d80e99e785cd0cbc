/**
 * Lower-case names for the two ways of turning a phone; a module's photos use `Landscape` instead.
 */
export const PhotoLandscape = {
  LEFT: 'left',
  RIGHT: 'right',
} as const;

export type PhotoLandscape = (typeof PhotoLandscape)[keyof typeof PhotoLandscape];
