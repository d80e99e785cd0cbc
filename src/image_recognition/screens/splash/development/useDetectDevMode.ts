import { useEffect } from 'react';
import { useDeviceStore } from '@/image_recognition/state/stores/useDeviceStore';
import { system } from '@/platform/system';
import { runInDevMode } from '@/services/runInDevMode';

/** An emulator's camera takes no photos: the camera screens need to know. */
export function useDetectDevMode(): void {
  useEffect(
    () => runInDevMode(() => useDeviceStore.getState().setIsVirtualDevice(system.isEmulator)),
    [],
  );
}
