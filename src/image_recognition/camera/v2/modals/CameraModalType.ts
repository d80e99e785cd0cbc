export const CameraModalType = {
  DISCARD_PHOTO: 'DISCARD_PHOTO',
  TAKE_THIRD_PHOTO: 'TAKE_THIRD_PHOTO',
  KEEP_TAKING_PHOTO: 'KEEP_TAKING_PHOTO',
} as const;

export type CameraModalType = (typeof CameraModalType)[keyof typeof CameraModalType];
