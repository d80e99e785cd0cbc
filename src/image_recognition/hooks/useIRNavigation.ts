import { useCallback } from 'react';
import { shouldNavigateDirectlyToCamera } from '@/image_recognition/state/rules/firstScreen';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules, type LoggerModule } from '@/image_recognition/state/audit/LoggerModules';
import { saveCurrentPhotoMode } from '@/image_recognition/state/capture/cameraSetters';
import { PhotoMode } from '@/image_recognition/state/enums/modules';
import type { IRParams } from '@/image_recognition/state/records/IRParams';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { useStackNavigation } from '@/services/navigation/useStackNavigation';

interface FirstScreen {
  params: Partial<IRParams> | undefined;
  /** The capture protocol with which the camera opens. */
  defaultCameraMode?: PhotoMode;
  /** The module that the log line names. */
  auditModule?: LoggerModule;
}

/** Replaces an entry screen with the first screen of image recognition, so that "back" skips it. */
export function useIRNavigation() {
  const { replace } = useStackNavigation();

  const navigateToFirstIRScreen = useCallback(
    ({
      params,
      defaultCameraMode = PhotoMode.SUFFICIENT,
      auditModule = LoggerModules.IR_SPLASH_SCREEN,
    }: FirstScreen): void => {
      if (!shouldNavigateDirectlyToCamera()) {
        replace(NavigationRoutes.IMAGE_RECOGNITION_HOME, params);
        return;
      }
      auditLog(auditModule).info('Skipping Image Recognition Home Screen.');
      saveCurrentPhotoMode(defaultCameraMode);
      replace(NavigationRoutes.IMAGE_RECOGNITION_CAMERA, { mode: defaultCameraMode });
    },
    [replace],
  );

  return { navigateToFirstIRScreen };
}
