import { useCallback, useEffect, useRef, useState } from 'react';
import { useIRNavigation } from '@/image_recognition/hooks/useIRNavigation';
import { completeStartUp } from '@/image_recognition/screens/splash/completeStartUp';
import { useDetectDevMode } from '@/image_recognition/screens/splash/development/useDetectDevMode';
import { useEvaluateDevice } from '@/image_recognition/screens/splash/device/useEvaluateDevice';
import { findFirstScreen } from '@/image_recognition/screens/splash/findFirstScreen';
import type { FirstScreen } from '@/image_recognition/screens/splash/FirstScreen';
import { createStartUpStep } from '@/image_recognition/screens/splash/StartUpStep';
import { usePrepareSession } from '@/image_recognition/screens/splash/usePrepareSession';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';
import { configureParams } from '@/image_recognition/state/records/configureParams';
import { getDefaultCameraMode } from '@/image_recognition/state/rules/getDefaultCameraMode';
import { keyValueStorage } from '@/image_recognition/state/storage/keyValueStorage';
import { MMKVKeys } from '@/image_recognition/state/storage/MMKVKeys';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { useRouteParams } from '@/services/navigation/useRouteParams';
import { useStackNavigation } from '@/services/navigation/useStackNavigation';

/** Starts a session and leads the promoter to its first screen. */
export function useSplashScreen() {
  const launchParams = useRouteParams<typeof NavigationRoutes.IMAGE_RECOGNITION_SPLASH_SCREEN>();
  const [params] = useState(() => launchParams && configureParams(launchParams, { groupId: 0 }));
  const [isOnboardingSeen] = useState(
    () => keyValueStorage.getBoolean(MMKVKeys.ONBOARDING_SEEN_KEY) ?? false,
  );
  const { replace, reset } = useStackNavigation();
  const { navigateToFirstIRScreen } = useIRNavigation();
  const { prepareSession } = usePrepareSession();
  const hasLeft = useRef(false);

  const open = useCallback(
    (screen: FirstScreen) => {
      const {
        IMAGE_RECOGNITION_HOME,
        IMAGE_RECOGNITION_ONBOARDING,
        IMAGE_RECOGNITION_PHOTO_VALIDATION,
        IMAGE_RECOGNITION_RESULT_LOADING_SCREEN,
        IMAGE_RECOGNITION_WARNING_SCREEN,
      } = NavigationRoutes;
      switch (screen.name) {
        case 'result':
          return reset({
            index: 0,
            routes: [
              { name: IMAGE_RECOGNITION_RESULT_LOADING_SCREEN, params: { survey: screen.survey } },
            ],
          });
        case 'warning':
          return replace(IMAGE_RECOGNITION_WARNING_SCREEN, { survey: screen.survey });
        case 'onboarding':
          return replace(IMAGE_RECOGNITION_ONBOARDING, params);
        case 'validation':
          return reset({
            index: 1,
            routes: [
              { name: IMAGE_RECOGNITION_HOME },
              { name: IMAGE_RECOGNITION_PHOTO_VALIDATION },
            ],
          });
        case 'homeOrCamera':
          return navigateToFirstIRScreen({ params, defaultCameraMode: getDefaultCameraMode() });
      }
    },
    [navigateToFirstIRScreen, params, replace, reset],
  );

  const initialize = useCallback(async (): Promise<void> => {
    const step = createStartUpStep(() => hasLeft.current);
    try {
      const session = await prepareSession(params, step);
      const firstScreen = await findFirstScreen(session, isOnboardingSeen, step);
      await step(() => open(firstScreen));
      // These two screens take no photos, so there is nothing more to prepare.
      if (firstScreen.name === 'result' || firstScreen.name === 'warning') return;
      await completeStartUp(session);
    } catch (error) {
      if (hasLeft.current) return;
      auditLog(LoggerModules.IR_SPLASH_SCREEN).error(
        `Error while starting Image Recognition: ${stringifyForLog(error)}`,
      );
      replace(NavigationRoutes.IMAGE_RECOGNITION_NATIVE_CONFIGS_ERROR);
    }
  }, [isOnboardingSeen, open, params, prepareSession, replace]);

  useDetectDevMode();
  useEvaluateDevice();

  useEffect(() => {
    hasLeft.current = false;
    void initialize();
    return () => {
      hasLeft.current = true;
    };
  }, [initialize]);

  return { initialize };
}
