import { useNavigationState } from '@react-navigation/native';
import { useCallback } from 'react';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { useStackNavigation } from '@/services/navigation/useStackNavigation';

const { IMAGE_RECOGNITION_HOME, IMAGE_RECOGNITION_PHOTO_VALIDATION } = NavigationRoutes;

/** The way from the camera and its preview to photo validation. */
export function useCameraNavigationHelper() {
  const navigation = useStackNavigation();
  const isPhotoValidationInStack = useNavigationState(({ routes }) =>
    routes.some(({ name }) => name === IMAGE_RECOGNITION_PHOTO_VALIDATION),
  );

  const performGoBack = useCallback(
    (params?: { photoPath: string }): void => {
      // A second press while the screen closes would also close photo validation.
      if (!navigation.isFocused()) return;
      const { routes } = navigation.getState();
      if (routes.some(({ name }) => name === IMAGE_RECOGNITION_PHOTO_VALIDATION)) {
        navigation.popTo(IMAGE_RECOGNITION_PHOTO_VALIDATION, params, { merge: true });
        return;
      }
      navigation.reset({
        index: 1,
        routes: [
          { name: IMAGE_RECOGNITION_HOME },
          { name: IMAGE_RECOGNITION_PHOTO_VALIDATION, params },
        ],
      });
    },
    [navigation],
  );

  return { isPhotoValidationInStack, performGoBack };
}
