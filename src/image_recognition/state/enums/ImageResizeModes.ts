export const ImageResizeModes = {
  CONTAIN: 'contain',
  COVER: 'cover',
  STRETCH: 'stretch',
} as const;

export type ImageResizeModes = (typeof ImageResizeModes)[keyof typeof ImageResizeModes];
