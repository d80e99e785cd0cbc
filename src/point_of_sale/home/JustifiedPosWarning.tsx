import { View } from 'react-native';
import { useTranslation } from 'react-i18next';
import Animated from 'react-native-reanimated';
import { Resources } from '@/i18n/Resources';
import { styles } from '@/point_of_sale/home/JustifiedPosWarning.styles';
import { useAccordionHeight } from '@/ui/components/cards/useAccordionHeight';
import { Touchable } from '@/ui/components/Touchable';
import { Close, WarningOutline } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';
import { CustomText } from '@/ui/typography/TypographyIndex';

interface JustifiedPosWarningProps {
  isVisible: boolean;
  onClosePress: () => void;
}

/** Explains why the user can't check in. While it opens, it pushes the rest of the screen down. */
export function JustifiedPosWarning({ isVisible, onClosePress }: JustifiedPosWarningProps) {
  const { t } = useTranslation();
  const { frameStyle, measureContent } = useAccordionHeight({
    isOpen: isVisible,
    instantAnimation: false,
  });
  return (
    <Animated.View
      testID="button-wrapper"
      // The closed warning stays mounted, so it has to be hidden from screen readers.
      aria-hidden={!isVisible}
      importantForAccessibility={isVisible ? 'auto' : 'no-hide-descendants'}
      style={[styles.frame, frameStyle]}
    >
      <View testID="justified-pos-warning" onLayout={measureContent} style={styles.content}>
        <View testID="warning-icon-wrapper" style={styles.iconBox}>
          <WarningOutline color={Color.RED_700} />
        </View>
        <CustomText style={styles.text}>
          {t(Resources.POS_DETAILS_NOTIFICATION_CHECK_IN_NOT_FOR_TODAY)}
        </CustomText>
        <Touchable
          testID="justified-touchable"
          accessibilityRole="button"
          accessibilityLabel={t(Resources.CANCEL)}
          onPress={onClosePress}
          style={styles.iconBox}
        >
          <Close color={Color.RED_700} />
        </Touchable>
      </View>
    </Animated.View>
  );
}
