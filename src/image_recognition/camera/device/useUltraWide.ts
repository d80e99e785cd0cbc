import { useCameraStore } from '@/image_recognition/state/stores/useCameraStore';

export const useUltraWide = () => ({
  isUltraWideSupported: useCameraStore.use.activeCameraIsUltraWideSupported(),
});
