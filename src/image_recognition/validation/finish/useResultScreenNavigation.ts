import { useMemo } from 'react';
import type { SurveyRecord } from '@/database/schemas/imageRecognition';
import type { ResultItem } from '@/image_recognition/state/results/ResultItem';
import { isSurveyPkMocked } from '@/image_recognition/state/signals/sessionSignals';
import { isDevMode } from '@/services/isDevMode';
import { leaveToHost } from '@/services/navigation/leaveToHost';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { useStackNavigation } from '@/services/navigation/useStackNavigation';

/** Opens the screens of a survey's result. Only from the details can the promoter go back. */
export function useResultScreenNavigation() {
  const navigation = useStackNavigation();

  return useMemo(() => {
    const { reset } = navigation;
    return {
      navigateToResultLoadingScreen: (survey: SurveyRecord): void =>
        reset({
          index: 0,
          routes: [
            { name: NavigationRoutes.IMAGE_RECOGNITION_RESULT_LOADING_SCREEN, params: { survey } },
          ],
        }),
      navigateToResultListScreen: (): void =>
        reset({
          index: 0,
          routes: [{ name: NavigationRoutes.IMAGE_RECOGNITION_RESULT_LIST_SCREEN }],
        }),
      navigateToDetailsScreen: (resultItem: ResultItem): void =>
        navigation.navigate(NavigationRoutes.IMAGE_RECOGNITION_RESULT_LIST_DETAILS_SCREEN, {
          resultItem,
        }),
      navigateToResultFinishScreen: (): void => {
        // A developer's sample survey can't be finished, because the service doesn't know its key.
        if (isDevMode && isSurveyPkMocked.get()) {
          leaveToHost();
          return;
        }
        reset({
          index: 0,
          routes: [{ name: NavigationRoutes.IMAGE_RECOGNITION_RESULT_FINISH_SCREEN }],
        });
      },
    };
  }, [navigation]);
}
