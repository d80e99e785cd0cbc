import type { CameraDevice } from '@/platform/camera/CameraSource';

const wide: CameraDevice = {
  id: 'back-wide',
  position: 'back',
  physicalDevices: ['wide-angle-camera'],
  isMultiCam: false,
  minZoom: 1,
  neutralZoom: 1,
  maxZoom: 8,
  hasFlash: true,
  hasTorch: true,
  supportsFocus: true,
  minExposure: -2,
  maxExposure: 2,
  photoSizes: [
    { width: 4000, height: 3000 },
    { width: 2592, height: 1944 },
    { width: 1920, height: 1080 },
  ],
};

const ultraWide: CameraDevice = {
  ...wide,
  id: 'back-ultra-wide',
  physicalDevices: ['ultra-wide-angle-camera'],
  hasFlash: false,
  hasTorch: false,
};

const joined: CameraDevice = {
  ...wide,
  id: 'back-joined',
  physicalDevices: ['ultra-wide-angle-camera', 'wide-angle-camera'],
  isMultiCam: true,
  minZoom: 0.5,
};

const front: CameraDevice = { ...wide, id: 'front', position: 'front', hasFlash: false };

/** The cameras of different phones, for trying each of them in the browser. */
export const browserCameras = {
  separate: [wide, ultraWide, front],
  joined: [joined, wide, ultraWide, front],
  wide: [wide, front],
  none: [front],
} satisfies Record<string, CameraDevice[]>;
