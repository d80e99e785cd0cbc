import { useEffect, useRef, useState } from 'react';
import { useNetworkManager } from '@/image_recognition/hooks/useNetworkManager';
import { useResultScreenConfig } from '@/image_recognition/results/config/useResultScreenConfig';
import { createResultWait } from '@/image_recognition/results/loading/createResultWait';
import { openResult } from '@/image_recognition/results/loading/openResult';
import { useResultGetSurveyProcess } from '@/image_recognition/results/loading/useResultGetSurveyProcess';
import { useResultSubscription } from '@/image_recognition/results/loading/useResultSubscription';
import { MixPanelEvents } from '@/image_recognition/state/analytics/MixPanelEvents';
import { useIRAnalytics } from '@/image_recognition/state/analytics/useIRAnalytics';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { isSurveyPkMocked } from '@/image_recognition/state/signals/sessionSignals';
import { useSyncStore } from '@/image_recognition/state/stores/useSyncStore';
import { leaveImageRecognition } from '@/image_recognition/survey/finish/leaveImageRecognition';
import { useResultScreenNavigation } from '@/image_recognition/validation/finish/useResultScreenNavigation';
import { isDevMode } from '@/services/isDevMode';
import type { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { useRouteParams } from '@/services/navigation/useRouteParams';
import { useSignal } from '@/services/useSignal';
import { useLatest } from '@/ui/hooks/useLatest';

const RETRY_DELAY_MS = 5_000;
const log = auditLog([LoggerModules.IR_EDITING_RESULTS]);

export function useResultLoadingScreen() {
  const { survey } =
    useRouteParams<typeof NavigationRoutes.IMAGE_RECOGNITION_RESULT_LOADING_SCREEN>();
  const { isOnline, isInternetNull, isInternetReachable } = useNetworkManager();
  const { executeInitResultScreenConfig } = useResultScreenConfig();
  const { startSubscription } = useResultSubscription();
  const { querySurveyProcessResult } = useResultGetSurveyProcess();
  const { trackEvent } = useIRAnalytics();
  const { navigateToResultListScreen } = useResultScreenNavigation();
  const isMocked = useSignal(isSurveyPkMocked) && isDevMode;
  const [hasError, setHasError] = useState(false);
  const wait = useRef<ReturnType<typeof createResultWait>>(undefined);

  const latest = useLatest({
    startWait: () =>
      createResultWait({
        configured: isMocked ? Promise.resolve() : executeInitResultScreenConfig(survey),
        startSubscription,
        querySurveyProcessResult,
        async onResult(result, waitedMs) {
          await openResult(result, survey.id);
          if (waitedMs !== undefined) {
            trackEvent(MixPanelEvents.RESULTS_VISUALIZATION_LOAD, {
              RI_duration_in_seconds: (waitedMs / 1000).toFixed(2),
            });
          }
          trackEvent(MixPanelEvents.RESULTS_VISUALIZATION_OPEN);
          navigateToResultListScreen();
        },
        onFailure: () => setHasError(true),
      }),
  });

  useEffect(() => {
    log('Result Loading Screen opened');
    const current = latest.current.startWait();
    wait.current = current;
    void (isMocked ? current.fetchResult() : current.listen());
    return current.end;
  }, [isMocked, latest]);

  const wasOnline = useRef(true);
  useEffect(() => {
    const isBack = isOnline && !wasOnline.current;
    wasOnline.current = isOnline;
    if (isBack && useSyncStore.getState().activeSubscriptions.length === 0) {
      void wait.current?.fetchResult();
    }
  }, [isOnline]);

  return {
    hasError,
    isInternetNull,
    isInternetReachable,
    hasInternet: isInternetReachable,
    /** Leaves without the result; the survey itself is stored. */
    backToMirvo(contentName: string): void {
      wait.current?.end();
      log(`User Abandoned Result Visualization. Back to mirvo from ${contentName}`);
      trackEvent(MixPanelEvents.RESULT_EDITION_SKIP, { RI_Screen: contentName });
      leaveImageRecognition();
    },
    retryOnError(): void {
      log('Retrying to fetch survey process result after error');
      setHasError(false);
      void wait.current?.fetchResult(RETRY_DELAY_MS);
    },
  };
}
