import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { AnimatedChevronIcon } from '@/ui/components/AnimatedChevronIcon';
import { Styles } from '@/ui/components/cards/CardAccordion.styles';
import { CardHighlightedRow } from '@/ui/components/cards/CardParts';
import { Styles as CardStyles } from '@/ui/components/cards/Cards.styles';
import { useAccordionHeight } from '@/ui/components/cards/useAccordionHeight';
import { Color } from '@/ui/theme/Color';
import { useStyles } from '@/ui/theme/useStyles';
import { useTheme } from '@/ui/theme/useTheme';
import { CustomText, SubtitleText } from '@/ui/typography/TypographyIndex';

interface CardAccordionProps {
  label?: string;
  isOpen?: boolean;
  children?: ReactNode;
  /** Whether the label is above or below the content. */
  variant?: 'header' | 'footer';
  disabled?: boolean;
  instantAnimation?: boolean;
  /** Gets true when the content starts to open or close, and false when that has finished. */
  onAnimationChange?: (isAnimating: boolean) => void;
  style?: StyleProp<ViewStyle>;
  headerStyle?: StyleProp<ViewStyle>;
}

/** Shows and hides a part of a card. The caller decides which press opens it. */
export function CardAccordion({
  label,
  isOpen = false,
  children,
  variant = 'footer',
  disabled = false,
  instantAnimation = false,
  onAnimationChange,
  style,
  headerStyle,
}: CardAccordionProps) {
  const { theme } = useTheme();
  const styles = useStyles(Styles);
  const { footerText } = new CardStyles(theme).get();
  const { frameStyle, measureContent } = useAccordionHeight({
    isOpen,
    instantAnimation,
    onAnimationChange,
  });

  return (
    <View testID="card-accordion" style={style}>
      {variant === 'header' && (
        <CardHighlightedRow style={[styles.headerRow, headerStyle]}>
          <View style={styles.label}>
            <SubtitleText color={disabled ? Color.BLACK_400 : Color.BLACK_800}>
              {label}
            </SubtitleText>
          </View>
          {!disabled && <AnimatedChevronIcon isOpen={isOpen} color={Color.BLACK_800} />}
        </CardHighlightedRow>
      )}
      <Animated.View style={[styles.frame, frameStyle]}>
        <View testID="accordion-content" style={styles.content} onLayout={measureContent}>
          {children}
        </View>
      </Animated.View>
      {variant === 'footer' && (
        <CardHighlightedRow style={styles.footerRow}>
          <View style={styles.label}>
            <CustomText style={[footerText, disabled && styles.disabledFooterText]}>
              {label}
            </CustomText>
          </View>
          {!disabled && <AnimatedChevronIcon isOpen={isOpen} color={theme.colors.cardFooterText} />}
        </CardHighlightedRow>
      )}
    </View>
  );
}
