import { useDeviceStore } from '@/image_recognition/state/stores/useDeviceStore';

/** Whether the app runs on an emulator. */
export const useVirtualDevice = () => ({ isVirtualDevice: useDeviceStore.use.isVirtualDevice() });
