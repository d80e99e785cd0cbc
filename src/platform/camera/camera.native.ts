import { Linking } from 'react-native';
import { VisionCamera } from 'react-native-vision-camera';
import type { CameraDevice, CameraPermission, CameraSource } from '@/platform/camera/CameraSource';
import { loadPhoneCameras } from '@/platform/camera/phoneCameras';

let devices: CameraDevice[] = [];

function getPermission(): CameraPermission {
  const status = VisionCamera.cameraPermissionStatus;
  return status === 'authorized' ? 'granted' : status;
}

export const camera: CameraSource = {
  getPermission,

  async requestPermission() {
    await VisionCamera.requestCameraPermission();
    return getPermission();
  },

  openSettings: () => Linking.openSettings(),

  async loadDevices() {
    devices = await loadPhoneCameras();
    return devices;
  },

  getDevices: () => devices,
};
