import { useDeviceStore } from '@/image_recognition/state/stores/useDeviceStore';

/** The app runs on an emulator. */
export const useVirtualDevice = () => ({ isVirtualDevice: useDeviceStore.use.isVirtualDevice() });
