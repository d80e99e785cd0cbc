import type { AvailableCameraDevices } from '@/image_recognition/camera/device/cameraDevices';
import { CameraPhysicalDevice, ZoomFactor } from '@/image_recognition/state/enums/camera';
import { currentZoomMode, defaultZoomMode } from '@/image_recognition/state/signals/cameraSignals';
import { keyValueStorage } from '@/image_recognition/state/storage/keyValueStorage';
import { MMKVKeys } from '@/image_recognition/state/storage/MMKVKeys';
import type { CameraDevice } from '@/platform/camera/CameraSource';

export interface InitialCamera {
  availableDevices: AvailableCameraDevices;
  isUltraWideSupported: boolean;
  /** For when none is remembered. */
  zoomFactor?: ZoomFactor;
  shouldResetZoomToDefault?: boolean;
}

export interface CameraDeviceState {
  currentDevice: CameraDevice | undefined;
  currentPhysicalDeviceType: CameraPhysicalDevice;
  isUltraWideSupported: boolean;
  zoomFactor: ZoomFactor;
}

const { WIDE, ULTRA_WIDE } = CameraPhysicalDevice;

/** The lens with which a camera opens: the one used last, as long as it may still be used. */
export function selectInitialCameraState({
  availableDevices: { wide, ultraWide },
  isUltraWideSupported,
  zoomFactor = ZoomFactor.ZOOM_1X,
  shouldResetZoomToDefault = false,
}: InitialCamera): CameraDeviceState {
  if (isUltraWideSupported) startBadge();
  if (shouldResetZoomToDefault) {
    return {
      currentDevice: wide ?? ultraWide,
      currentPhysicalDeviceType: wide ? WIDE : ULTRA_WIDE,
      isUltraWideSupported,
      zoomFactor: ZoomFactor.ZOOM_1X,
    };
  }

  const remembered = currentZoomMode.get() ?? { device: WIDE, zoomFactor };
  const isLost = remembered.device === ULTRA_WIDE && !isUltraWideSupported;
  const { device: lens, zoomFactor: zoom } = isLost ? defaultZoomMode : remembered;
  return {
    // Without a camera of its own the ultra-wide lens is reached through the wide one's zoom.
    currentDevice: lens === ULTRA_WIDE ? (ultraWide ?? wide) : (wide ?? ultraWide),
    currentPhysicalDeviceType: lens,
    isUltraWideSupported,
    zoomFactor: zoom,
  };
}

/** The days of the lens's badge count from when the phone was first found to have it. */
function startBadge(): void {
  if (keyValueStorage.getNumber(MMKVKeys.ZOOM_OPTION_BADGE)) return;
  keyValueStorage.set(MMKVKeys.ZOOM_OPTION_BADGE, Date.now());
}
