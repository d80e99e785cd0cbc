export const PhotoQualityBalance = {
  QUALITY: 'quality',
  SPEED: 'speed',
  BALANCED: 'balanced',
} as const;

export type PhotoQualityBalance = (typeof PhotoQualityBalance)[keyof typeof PhotoQualityBalance];
