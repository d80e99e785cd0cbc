import { useCallback } from 'react';
import { shouldNavigateToHomeScreen } from '@/image_recognition/state/rules/firstScreen';
import { getDefaultCameraMode } from '@/image_recognition/state/rules/getDefaultCameraMode';
import { onNextTick } from '@/image_recognition/state/signals/onNextTick';
import { cameraPhotoModules } from '@/image_recognition/state/signals/sessionSignals';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { useStackNavigation } from '@/services/navigation/useStackNavigation';

/** Leaves the photo validation if there is no module left to validate. */
export function useLeaveWithoutModules(): () => Promise<void> {
  const navigation = useStackNavigation();

  return useCallback(
    () =>
      // Waits for the next tick, when a module that was just stored or deleted is in the list.
      onNextTick(() => {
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
      }),
    [navigation],
  );
}
