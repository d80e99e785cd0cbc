import { PhotoQualityBalance } from '@/image_recognition/state/enums/camera';

/** Otherwise the camera keeps to its own balance of speed and quality. */
export const resolvePhotoQualityBalance = (
  isHighResolution: boolean,
  balance: PhotoQualityBalance,
): PhotoQualityBalance | undefined =>
  isHighResolution && balance !== PhotoQualityBalance.BALANCED ? balance : undefined;
