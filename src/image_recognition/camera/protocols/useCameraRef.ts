import { initializeCameraRef } from '@/image_recognition/state/capture/cameraSetters';
import { useCameraStore } from '@/image_recognition/state/stores/useCameraStore';

/** The live camera view. */
export const useCameraRef = () => ({
  cameraRef: useCameraStore.use.cameraRef(),
  initializeCameraRef,
});
