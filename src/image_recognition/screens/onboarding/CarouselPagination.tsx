import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { OnboardingScreenTestIds } from '@/image_recognition/components/testIds';
import { Styles } from '@/image_recognition/screens/onboarding/CarouselPagination.styles';
import {
  FIRST_PAGE_INDEX,
  LAST_PAGE_INDEX,
  ONE_PAGE,
} from '@/image_recognition/screens/onboarding/carouselData';
import { Touchable } from '@/ui/components/Touchable';
import { ArrowBackIcon, ArrowForwardIcon } from '@/ui/icons/IconsIndex';
import { useStyles } from '@/ui/theme/useStyles';
import { useTheme } from '@/ui/theme/useTheme';

interface CarouselPaginationProps {
  activeIndex: number;
  pages: number;
  setActiveIndex: (index: number) => void;
  scrollTo: (index: number) => void;
}

export function CarouselPagination({
  activeIndex,
  pages,
  setActiveIndex,
  scrollTo,
}: CarouselPaginationProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const styles = useStyles(Styles);
  const { primaryWhite } = theme.colors;

  return (
    <View style={styles.row}>
      <View style={styles.arrow}>
        {activeIndex > FIRST_PAGE_INDEX && (
          <Touchable
            testID={OnboardingScreenTestIds.paginationBackArrow}
            accessibilityRole="button"
            accessibilityLabel={t(Resources.BACK)}
            hitSlop={10}
            onPress={() => scrollTo(activeIndex - ONE_PAGE)}
          >
            <ArrowBackIcon width={24} height={24} color={primaryWhite} />
          </Touchable>
        )}
      </View>
      <View testID={OnboardingScreenTestIds.paginationDotsList} style={styles.dots}>
        {Array.from({ length: pages }, (_, page) => (
          <Touchable
            key={page}
            testID={OnboardingScreenTestIds.paginationDot}
            accessibilityRole="button"
            accessibilityLabel={`${page + 1} / ${pages}`}
            accessibilityState={{ selected: page === activeIndex }}
            style={styles.dotArea}
            onPress={() => {
              setActiveIndex(page);
              scrollTo(page);
            }}
          >
            <View style={[styles.dot, page === activeIndex && styles.activeDot]} />
          </Touchable>
        ))}
      </View>
      <View style={styles.arrow}>
        {activeIndex < LAST_PAGE_INDEX && (
          <Touchable
            testID={OnboardingScreenTestIds.paginationForwardArrow}
            accessibilityRole="button"
            accessibilityLabel={t(Resources.TUTORIAL_MODAL_NEXT)}
            hitSlop={10}
            onPress={() => scrollTo(activeIndex + ONE_PAGE)}
          >
            <ArrowForwardIcon width={24} height={24} color={primaryWhite} />
          </Touchable>
        )}
      </View>
    </View>
  );
}
