import { initializeCameraRef } from '@/image_recognition/state/capture/cameraSetters';
import { useCameraStore } from '@/image_recognition/state/stores/useCameraStore';

/** The reference to the camera's view, through which photos are taken. */
export const useCameraRef = () => ({
  cameraRef: useCameraStore.use.cameraRef(),
  initializeCameraRef,
});
