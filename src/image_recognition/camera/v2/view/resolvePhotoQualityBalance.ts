import { PhotoQualityBalance } from '@/image_recognition/state/enums/camera';

/** Undefined lets the camera choose its own balance of speed and quality. */
export const resolvePhotoQualityBalance = (
  isHighResolution: boolean,
  balance: PhotoQualityBalance,
): PhotoQualityBalance | undefined =>
  isHighResolution && balance !== PhotoQualityBalance.BALANCED ? balance : undefined;
