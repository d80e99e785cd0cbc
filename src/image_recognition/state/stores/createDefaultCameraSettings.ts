import type { CameraSettings } from '@/image_recognition/state/records/CameraState';

export const createDefaultCameraSettings = (): CameraSettings => ({
  flash: { available: true, status: 'OFF' },
  exposure: { available: true, status: 'ON' },
  angleGuide: { available: true, status: 'ON' },
});
