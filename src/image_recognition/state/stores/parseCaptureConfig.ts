import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { PhotoQualityBalance } from '@/image_recognition/state/enums/camera';
import type { CaptureSettings } from '@/image_recognition/state/records/CaptureSettings';
import { getErrorMessage } from '@/services/getErrorMessage';

export const defaultCaptureSettings: CaptureSettings = {
  photoOutputMegapixels: 5,
  imageQuality: 95,
  photoQualityBalance: PhotoQualityBalance.BALANCED,
};

const MAX_MEGAPIXELS = 20;
const BALANCES: readonly unknown[] = Object.values(PhotoQualityBalance);

const isWhole = (value: unknown): value is number => Number.isInteger(value);

/** The host's capture settings; a value that can't be used is replaced by the default. */
export function parseCaptureConfig(configuration: unknown): CaptureSettings {
  try {
    const { photoOutputMegapixels, imageQuality, photoQualityBalance } = configuration as Record<
      string,
      unknown
    >;
    return {
      photoOutputMegapixels:
        isWhole(photoOutputMegapixels) && photoOutputMegapixels > 0
          ? Math.min(photoOutputMegapixels, MAX_MEGAPIXELS)
          : defaultCaptureSettings.photoOutputMegapixels,
      imageQuality: isWhole(imageQuality)
        ? Math.min(Math.max(imageQuality, 1), 100)
        : defaultCaptureSettings.imageQuality,
      photoQualityBalance: BALANCES.includes(photoQualityBalance)
        ? (photoQualityBalance as PhotoQualityBalance)
        : defaultCaptureSettings.photoQualityBalance,
    };
  } catch (error) {
    auditLog(LoggerModules.IR_ZUSTAND).error(
      `Error parsing capture config: ${getErrorMessage(error)}`,
    );
    return defaultCaptureSettings;
  }
}
