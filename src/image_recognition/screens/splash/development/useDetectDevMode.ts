import { useEffect } from 'react';
import { useDeviceStore } from '@/image_recognition/state/stores/useDeviceStore';
import { system } from '@/platform/system';
import { runInDevMode } from '@/services/runInDevMode';

/** Tells the camera screens that they run on an emulator, whose camera takes no photos. */
export function useDetectDevMode(): void {
  useEffect(
    () => runInDevMode(() => useDeviceStore.getState().setIsVirtualDevice(system.isEmulator)),
    [],
  );
}
