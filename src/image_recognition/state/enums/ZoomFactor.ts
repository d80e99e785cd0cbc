/** Also answers the name of each factor. */
export const ZoomFactor = {
  ZOOM_0_5X: 0.5,
  ZOOM_1X: 1,
  0.5: 'ZOOM_0_5X',
  1: 'ZOOM_1X',
} as const;

export type ZoomFactor = (typeof ZoomFactor)['ZOOM_0_5X' | 'ZOOM_1X'];
