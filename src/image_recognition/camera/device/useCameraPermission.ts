import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';
import { isIRModuleRunningInForeground } from '@/image_recognition/state/foreground/isIRModuleRunningInForeground';
import { camera } from '@/platform/camera/camera';
import type { CameraPermission } from '@/platform/camera/CameraSource';

/** Answers the camera's permission, asks for it, and follows changes in the phone's settings. */
export function useCameraPermission(): CameraPermission {
  const [permission, setPermission] = useState(camera.getPermission);

  useEffect(() => {
    let hasAsked = false;
    const ask = async () => {
      hasAsked = true;
      try {
        setPermission(await camera.requestPermission());
      } catch (error) {
        hasAsked = false;
        auditLog(LoggerModules.IR_CAMERA).error(
          `Error requesting camera permission: ${stringifyForLog(error)}`,
        );
      }
    };
    if (isIRModuleRunningInForeground() && camera.getPermission() !== 'granted') void ask();

    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      const current = camera.getPermission();
      setPermission(current);
      // Android accepts a second refusal as final, so the camera asks only once while it is open.
      if (current === 'not-determined' && !hasAsked) void ask();
    });
    return () => subscription.remove();
  }, []);

  return permission;
}
