import type { PhotoQualityBalance } from '@/image_recognition/state/enums/PhotoQualityBalance';

export interface CaptureSettings {
  photoOutputMegapixels: number;
  /** In percent. */
  imageQuality: number;
  photoQualityBalance: PhotoQualityBalance;
}
