/** The side to which the phone was turned for a landscape photo. */
export const Landscape = {
  LEFT: 'LEFT',
  RIGHT: 'RIGHT',
} as const;

export type Landscape = (typeof Landscape)[keyof typeof Landscape];
