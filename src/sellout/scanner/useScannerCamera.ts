import { useCallback, useEffect, useState } from 'react';
import { camera } from '@/platform/camera/camera';
import type { CameraDevice } from '@/platform/camera/CameraSource';
import { useNativeFocusEffect } from '@/services/useNativeFocusEffect';

/** The phone's camera on the given side, and whether the app may use it. */
export function useScannerCamera(position: CameraDevice['position'], isOpen: boolean) {
  const [permission, setPermission] = useState(camera.getPermission);
  const [device, setDevice] = useState<CameraDevice>();

  useEffect(() => {
    if (!isOpen) return;
    const choose = (devices: CameraDevice[]) =>
      setDevice(devices.find((one) => one.position === position));
    // If the cameras can't be listed, the phone counts as having none.
    camera.loadDevices().then(choose, () => choose([]));
  }, [isOpen, position]);

  const readPermission = useCallback(() => setPermission(camera.getPermission()), []);
  useNativeFocusEffect(readPermission);

  const requestPermission = useCallback(async () => {
    try {
      setPermission(await camera.requestPermission());
    } catch {
      readPermission();
    }
  }, [readPermission]);

  /** A permission that was refused for good can only be given in the phone's settings. */
  const grantPermission = async () => {
    const isAskedStill = camera.getPermission() === 'not-determined';
    if (isAskedStill) await requestPermission();
    else await camera.openSettings();
  };
  return { device, permission, requestPermission, grantPermission };
}
