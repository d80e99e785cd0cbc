export const CameraPositions = {
  BACK: 'back',
  FRONT: 'front',
  EXTERNAL: 'external',
} as const;

export type CameraPositions = (typeof CameraPositions)[keyof typeof CameraPositions];
