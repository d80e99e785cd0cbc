import { CameraPhysicalDevice } from '@/image_recognition/state/enums/CameraPhysicalDevice';
import { ZoomFactor } from '@/image_recognition/state/enums/ZoomFactor';

export const ZOOM_OPTIONS = [
  { label: '0.5', selectedLabel: '0.5x', value: ZoomFactor.ZOOM_0_5X },
  { label: '1', selectedLabel: '1x', value: ZoomFactor.ZOOM_1X },
] as const;

export const ZOOM_FACTOR_TO_DEVICE = {
  [ZoomFactor.ZOOM_0_5X]: CameraPhysicalDevice.ULTRA_WIDE,
  [ZoomFactor.ZOOM_1X]: CameraPhysicalDevice.WIDE,
} as const;

/** How long the 0.5 option carries its badge after the phone's ultra-wide lens was first seen. */
export const BADGE_DISPLAY_DAYS = 7;

export const RI_CAMERA_BADGE_ALERT_LABEL = '!';
