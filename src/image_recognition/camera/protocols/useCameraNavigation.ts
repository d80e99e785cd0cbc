import { useCallback } from 'react';
import { useCameraNavigationHelper } from '@/image_recognition/camera/protocols/useCameraNavigationHelper';
import { navigateToMirvo } from '@/image_recognition/hooks/navigateToMirvo';
import type { Landscape } from '@/image_recognition/state/enums/camera';
import type { PhotoMode } from '@/image_recognition/state/enums/modules';
import { shouldNavigateToHomeScreen } from '@/image_recognition/state/rules/firstScreen';
import { cameraPhotoModules } from '@/image_recognition/state/signals/sessionSignals';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { useStackNavigation } from '@/services/navigation/useStackNavigation';

interface Preview {
  mode: PhotoMode;
  landscape?: Landscape;
  photoUri: string;
}

/** The ways out of the camera: back, or on to the preview. */
export function useCameraNavigation() {
  const navigation = useStackNavigation();
  const { performGoBack } = useCameraNavigationHelper();

  const goBack = useCallback((): void => {
    // A second press while the camera closes would also close the screen below.
    if (!navigation.isFocused()) return;
    const hasModules = cameraPhotoModules.get().length > 0;
    if (hasModules) performGoBack();
    else if (shouldNavigateToHomeScreen() && navigation.canGoBack()) navigation.goBack();
    else navigateToMirvo();
  }, [navigation, performGoBack]);

  const navigateToPreviewScreen = useCallback(
    ({ mode, landscape, photoUri }: Preview): void =>
      navigation.navigate(NavigationRoutes.IMAGE_RECOGNITION_CAMERA_PREVIEW, {
        mode,
        landscape,
        photoPath: [photoUri],
      }),
    [navigation],
  );

  return { goBack, navigateToPreviewScreen };
}
