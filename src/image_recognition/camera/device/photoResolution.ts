import {
  cameraAspectRatio,
  desiredCameraResolutionPixels,
} from '@/image_recognition/camera/device/cameraConstants';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { isHighResolutionModeEnabled } from '@/image_recognition/state/rules/cameraRules';
import type { CameraDevice } from '@/platform/camera/CameraSource';
import type { Size } from '@/platform/pictures/ImageTransform';

const log = auditLog(LoggerModules.IR_CAMERA);

/** The size of a 4:3 landscape photo with this many megapixels. */
export function megapixelsToResolution(megapixels: number): Size {
  const width = Math.round(Math.sqrt(megapixels * 1_000_000 * cameraAspectRatio));
  return { width, height: Math.floor(width / cameraAspectRatio) };
}

/**
 * The best of the 4:3 sizes: in high resolution the largest, otherwise the one nearest to what
 * image recognition needs.
 */
export function selectBestCameraResolution(resolutions: Size[], isHighResolution = false): Size {
  try {
    const fitting = resolutions.filter(
      ({ width, height }) => Math.abs(width / height - cameraAspectRatio) < 0.01,
    );
    return findLeast(fitting, isHighResolution ? getSmallness : getDistance) ?? desired;
  } catch (error) {
    log.error(`Error while selecting best camera resolution: ${error}`);
    return desired;
  }
}

/** The size in which the device takes photos; undefined when it can't take any. */
export function getCameraFormatWithFilter(device: CameraDevice | undefined): Size | undefined {
  if (!device) return undefined;
  try {
    const { photoSizes } = device;
    const wanted = selectBestCameraResolution(photoSizes, isHighResolutionModeEnabled());
    return findLeast(photoSizes, (size) => getDistance(size, wanted));
  } catch (error) {
    log.error(`Error getting camera format: ${error}`);
    return undefined;
  }
}

const desired = desiredCameraResolutionPixels;

const getSmallness = ({ width, height }: Size) => -width * height;

const getDistance = ({ width, height }: Size, to = desired) =>
  Math.abs(width - to.width) + Math.abs(height - to.height);

/** Of several sizes with the same measure, the first one wins. */
function findLeast(sizes: Size[], measure: (size: Size) => number): Size | undefined {
  let best: Size | undefined;
  for (const size of sizes) if (!best || measure(size) < measure(best)) best = size;
  return best;
}
