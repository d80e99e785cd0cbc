import type { PhotoQualityBalance } from '@/image_recognition/state/enums/camera';

export interface CaptureSettings {
  photoOutputMegapixels: number;
  /** The JPEG quality in percent. */
  imageQuality: number;
  photoQualityBalance: PhotoQualityBalance;
}
