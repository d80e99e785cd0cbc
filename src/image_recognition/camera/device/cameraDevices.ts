import { CameraPhysicalDevice } from '@/image_recognition/state/enums/camera';
import { camera } from '@/platform/camera/camera';
import type { CameraDevice, CameraLens } from '@/platform/camera/CameraSource';

export interface AvailableCameraDevices {
  wide?: CameraDevice;
  /** Can be the same camera as `wide`. */
  ultraWide?: CameraDevice;
}

const { WIDE, ULTRA_WIDE } = CameraPhysicalDevice;

/** Finds the wide and the ultra-wide camera among those that were loaded last. */
export function getAvailableCameraDevices(): AvailableCameraDevices {
  const combined = findBackDevice([WIDE, ULTRA_WIDE]);
  return {
    wide: isMultiWideDevice(combined) ? combined : findBackDevice([WIDE]),
    ultraWide: findBackDevice([ULTRA_WIDE]),
  };
}

/** Whether the device joins several lenses, between which its zoom changes. */
export const isMultiWideDevice = (device: CameraDevice | undefined): boolean =>
  !!device?.isMultiCam && device.physicalDevices.length > 1;

export const hasUltraWideCamera = (device: CameraDevice | undefined): CameraDevice | undefined =>
  device?.physicalDevices.includes(ULTRA_WIDE) ? device : undefined;

export function checkUltraWideSupport(
  { wide, ultraWide }: AvailableCameraDevices,
  canUseUltraWide: boolean,
): boolean {
  if (!canUseUltraWide) return false;
  if (wide?.isMultiCam && hasUltraWideCamera(wide) && wide.minZoom < 1) return true;
  return !!ultraWide && ultraWide.id !== wide?.id;
}

/**
 * The back camera that has these lenses and the fewest others; of several such cameras the first.
 */
function findBackDevice(lenses: CameraLens[]): CameraDevice | undefined {
  const fitting = camera
    .getDevices()
    .filter(
      ({ position, physicalDevices }) =>
        position === 'back' && lenses.every((lens) => physicalDevices.includes(lens)),
    );
  const fewest = Math.min(...fitting.map(({ physicalDevices }) => physicalDevices.length));
  return fitting.find(({ physicalDevices }) => physicalDevices.length === fewest);
}
