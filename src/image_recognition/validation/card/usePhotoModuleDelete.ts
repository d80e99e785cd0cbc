import { useCallback } from 'react';
import type { CapturedModule } from '@/image_recognition/state/records/CapturedModule';
import { shouldNavigateToHomeScreen } from '@/image_recognition/state/rules/firstScreen';
import { getDefaultCameraMode } from '@/image_recognition/state/rules/getDefaultCameraMode';
import { onNextTick } from '@/image_recognition/state/signals/onNextTick';
import { cameraPhotoModules } from '@/image_recognition/state/signals/sessionSignals';
import { deletePhotoModule } from '@/image_recognition/survey/photos/deletePhotoModule';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { useStackNavigation } from '@/services/navigation/useStackNavigation';

/** Deletes a module; without any module there is nothing to validate, and the screen is left. */
export function usePhotoModuleDelete() {
  const navigation = useStackNavigation();

  return useCallback(
    async (module: CapturedModule): Promise<void> => {
      await deletePhotoModule(module);
      // The list changes on the next tick, before this.
      await onNextTick(() => {
        if (cameraPhotoModules.get().length > 0 || !navigation.isFocused()) return;
        if (shouldNavigateToHomeScreen()) {
          navigation.popToTop();
          return;
        }
        const mode = getDefaultCameraMode();
        navigation.reset({
          index: 0,
          routes: [{ name: NavigationRoutes.IMAGE_RECOGNITION_CAMERA, params: { mode } }],
        });
      });
    },
    [navigation],
  );
}
