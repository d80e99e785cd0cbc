import { useCallback, useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Carousel } from 'react-native-reanimated-carousel';
import { SafeAreaView } from 'react-native-safe-area-context';
import Toast from 'react-native-toast-message';
import { Resources } from '@/i18n/Resources';
import { OnboardingScreenTestIds } from '@/image_recognition/components/testIds';
import { leaveVerticalMoves } from '@/image_recognition/components/leaveVerticalMoves';
import { toastConfig } from '@/image_recognition/components/toasts/toastConfig';
import { CarouselPagination } from '@/image_recognition/screens/onboarding/CarouselPagination';
import { carouselData } from '@/image_recognition/screens/onboarding/carouselData';
import { OnboardingScene } from '@/image_recognition/screens/onboarding/OnboardingScene';
import { Styles } from '@/image_recognition/screens/onboarding/OnboardingScreen.styles';
import { useOnboardingNavigation } from '@/image_recognition/screens/onboarding/useOnboardingNavigation';
import { MixPanelEvents } from '@/image_recognition/state/analytics/MixPanelEvents';
import { trackIREvent } from '@/image_recognition/state/analytics/trackIREvent';
import { Touchable } from '@/ui/components/Touchable';
import { Spacing } from '@/ui/theme/Spacing';
import { useStyles } from '@/ui/theme/useStyles';
import { useTheme } from '@/ui/theme/useTheme';
import { SubtitleSmallText } from '@/ui/typography/TypographyIndex';

/** Explains how to photograph shelves. Opens until the promoter has finished or skipped it once. */
export function OnboardingScreen() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const styles = useStyles(Styles);
  const {
    sliderWidth,
    carouselRef,
    activeIndex,
    setActiveIndex,
    navigateToHome,
    leaveOnBoardingScreen,
  } = useOnboardingNavigation();

  useEffect(() => trackIREvent({ eventName: MixPanelEvents.ONBOARDING_OPEN }), []);

  const followSwipe = useCallback(
    (progress: number) => setActiveIndex(Math.round(progress)),
    [setActiveIndex],
  );
  const scrollTo = (index: number) => carouselRef.current?.scrollTo({ index, animated: true });
  const white = theme.colors.primaryWhite;

  return (
    <SafeAreaView style={styles.page}>
      <View style={styles.topRow}>
        <Touchable
          testID={OnboardingScreenTestIds.cancelButton}
          accessibilityRole="button"
          style={styles.topButton}
          onPress={leaveOnBoardingScreen}
        >
          <SubtitleSmallText color={white}>{t(Resources.CANCEL)}</SubtitleSmallText>
        </Touchable>
        <Touchable
          testID={OnboardingScreenTestIds.skipButton}
          accessibilityRole="button"
          style={styles.topButton}
          onPress={() => navigateToHome(true)}
        >
          <SubtitleSmallText color={white}>{t(Resources.ONBOARDING_GO_FORWARD)}</SubtitleSmallText>
        </Touchable>
      </View>
      <View testID={OnboardingScreenTestIds.carouselWrapper} style={styles.carousel}>
        <Carousel
          ref={carouselRef}
          testID={OnboardingScreenTestIds.carousel}
          data={carouselData}
          renderItem={({ item, index }) => (
            <OnboardingScene entry={item} index={index} onFinish={navigateToHome} />
          )}
          loop={false}
          defaultIndex={0}
          onProgressChange={followSwipe}
          onConfigurePanGesture={leaveVerticalMoves}
          style={{ flex: 1, width: sliderWidth }}
        />
      </View>
      <View>
        <CarouselPagination
          activeIndex={activeIndex}
          pages={carouselData.length}
          setActiveIndex={setActiveIndex}
          scrollTo={scrollTo}
        />
        {/* Covers the dots of the pages, and not the last page's button. */}
        <Toast config={toastConfig} position="bottom" bottomOffset={Spacing.SMALL} />
      </View>
    </SafeAreaView>
  );
}
