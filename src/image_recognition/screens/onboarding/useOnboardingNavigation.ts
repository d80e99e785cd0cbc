import { useNavigation } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import type { CarouselRef } from 'react-native-reanimated-carousel';
import { useIRNavigation } from '@/image_recognition/hooks/useIRNavigation';
import { FIRST_PAGE_INDEX } from '@/image_recognition/screens/onboarding/carouselData';
import { MixPanelEvents } from '@/image_recognition/state/analytics/MixPanelEvents';
import { trackIREvent } from '@/image_recognition/state/analytics/trackIREvent';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { getDefaultCameraMode } from '@/image_recognition/state/rules/getDefaultCameraMode';
import { keyValueStorage } from '@/image_recognition/state/storage/keyValueStorage';
import { MMKVKeys } from '@/image_recognition/state/storage/MMKVKeys';
import { leaveToHost } from '@/services/navigation/leaveToHost';
import type { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { useRouteParams } from '@/services/navigation/useRouteParams';
import { useBackToNativeBackHandler } from '@/ui/hooks/useBackToNativeBackHandler';

const SLIDER_SHARE = 0.85;

/** Moves between the onboarding's pages and leaves it. */
export function useOnboardingNavigation() {
  const params = useRouteParams<typeof NavigationRoutes.IMAGE_RECOGNITION_ONBOARDING>();
  const navigation = useNavigation();
  const { width } = useWindowDimensions();
  const carouselRef = useRef<CarouselRef>(null);
  const [activeIndex, setActiveIndex] = useState(FIRST_PAGE_INDEX);
  const { navigateToFirstIRScreen } = useIRNavigation();
  useBackToNativeBackHandler({ leaveActivity: true });

  const navigateToHome = useCallback(
    (isSkipping = false): void => {
      // Ignores a second press while the next screen slides in.
      if (!navigation.isFocused()) return;
      if (isSkipping) trackIREvent({ eventName: MixPanelEvents.ONBOARDING_SKIP });
      keyValueStorage.set(MMKVKeys.ONBOARDING_SEEN_KEY, true);
      navigateToFirstIRScreen({
        params,
        defaultCameraMode: getDefaultCameraMode(),
        auditModule: LoggerModules.IR_ONBOARDING,
      });
    },
    [navigateToFirstIRScreen, navigation, params],
  );

  return {
    params,
    sliderWidth: width * SLIDER_SHARE,
    carouselRef,
    activeIndex,
    setActiveIndex,
    navigateToHome,
    leaveOnBoardingScreen: leaveToHost,
  };
}
