import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';
import { isIRModuleRunningInForeground } from '@/image_recognition/state/foreground/isIRModuleRunningInForeground';
import { camera } from '@/platform/camera/camera';
import type { CameraPermission } from '@/platform/camera/CameraSource';

/** The camera's permission. Asks for it, and follows what the user changes in the settings. */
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
      // Android lets an app ask twice; the second refusal is final.
      if (current === 'not-determined' && !hasAsked) void ask();
    });
    return () => subscription.remove();
  }, []);

  return permission;
}
