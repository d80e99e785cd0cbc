import { getValidImageQuality } from '@/image_recognition/camera/device/cameraConstants';
import { isPortraitOrientation } from '@/image_recognition/camera/device/orientationRules';
import { megapixelsToResolution } from '@/image_recognition/camera/device/photoResolution';
import {
  PhotoQualityBalance,
  type ScreenOrientation,
} from '@/image_recognition/state/enums/camera';
import { isHighResolutionModeEnabled } from '@/image_recognition/state/rules/cameraRules';
import { useCaptureSettingsStore } from '@/image_recognition/state/stores/useCaptureSettingsStore';
import type { Size } from '@/platform/pictures/ImageTransform';

interface ProcessingSettings {
  isHighResolution: boolean;
  imageQuality: number;
  /** The upright photo is scaled down until it just covers this size. */
  target: Size;
  photoQualityBalance: PhotoQualityBalance;
}

/**
 * The settings for processing a photo of this size. The host's own settings count only in high
 * resolution.
 */
export function getProcessingSettings(
  { width, height }: Size,
  capturedOrientation: ScreenOrientation,
): ProcessingSettings {
  if (!isHighResolutionModeEnabled()) {
    return {
      isHighResolution: false,
      imageQuality: getValidImageQuality(),
      target: { width, height },
      photoQualityBalance: PhotoQualityBalance.BALANCED,
    };
  }
  const { photoOutputMegapixels, imageQuality, photoQualityBalance } =
    useCaptureSettingsStore.getState().captureSettings;
  const wide = megapixelsToResolution(photoOutputMegapixels);
  const isPortrait = isPortraitOrientation(capturedOrientation);
  const target = isPortrait ? { width: wide.height, height: wide.width } : wide;
  return { isHighResolution: true, imageQuality, target, photoQualityBalance };
}
