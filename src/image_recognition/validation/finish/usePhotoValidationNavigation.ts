import { useCallback } from 'react';
import type { SurveyRecord } from '@/database/schemas/imageRecognition';
import type { FinishSurveyErrors } from '@/image_recognition/validation/finish/FinishSurveyErrors';
import { useResultScreenNavigation } from '@/image_recognition/validation/finish/useResultScreenNavigation';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { useStackNavigation } from '@/services/navigation/useStackNavigation';

/** Opens the screens that may follow when a survey is sent. */
export function usePhotoValidationNavigation() {
  const { navigate } = useStackNavigation();
  const { navigateToResultLoadingScreen } = useResultScreenNavigation();

  const navigateToErrorScreen = useCallback(
    (errorType: FinishSurveyErrors, survey?: SurveyRecord): void =>
      navigate(NavigationRoutes.IMAGE_RECOGNITION_PHOTO_VALIDATION_ERROR, { errorType, survey }),
    [navigate],
  );

  return { navigateToErrorScreen, navigateToResultLoadingScreen };
}
