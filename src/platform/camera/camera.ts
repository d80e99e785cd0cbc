import { changeBrowserPhone, getBrowserPhone } from '@/platform/browserPhone';
import type { CameraDevice, CameraSource } from '@/platform/camera/CameraSource';

let devices: CameraDevice[] = [];

export const camera: CameraSource = {
  getPermission: () => getBrowserPhone().cameraPermission,

  async requestPermission() {
    if (getBrowserPhone().cameraPermission === 'not-determined') {
      changeBrowserPhone({ cameraPermission: 'granted' });
    }
    return getBrowserPhone().cameraPermission;
  },

  /** Does nothing: the settings of the phone that the browser plays stand beside it on the page. */
  openSettings: async () => {},

  async loadDevices() {
    devices = getBrowserPhone().cameras;
    return devices;
  },

  getDevices: () => devices,
};
