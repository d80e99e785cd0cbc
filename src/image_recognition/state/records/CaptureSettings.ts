import type { PhotoQualityBalance } from '@/image_recognition/state/enums/camera';

export interface CaptureSettings {
  photoOutputMegapixels: number;
  /** In percent. */
  imageQuality: number;
  photoQualityBalance: PhotoQualityBalance;
}
