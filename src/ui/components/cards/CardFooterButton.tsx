import {
  View,
  type GestureResponderEvent,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { FittingText } from '@/platform/FittingText';
import { CardHighlightedRow } from '@/ui/components/cards/CardParts';
import { Styles } from '@/ui/components/cards/Cards.styles';
import { Touchable } from '@/ui/components/Touchable';
import { ChevronRight } from '@/ui/icons/IconsIndex';
import { useStyles } from '@/ui/theme/useStyles';
import { useTheme } from '@/ui/theme/useTheme';

interface CardFooterButtonProps {
  label?: string;
  disabled?: boolean;
  onPress?: (event: GestureResponderEvent) => void;
  activeOpacity?: number;
  style?: {
    container?: StyleProp<ViewStyle>;
    textContainer?: StyleProp<ViewStyle>;
    text?: StyleProp<TextStyle>;
    iconContainer?: StyleProp<ViewStyle>;
  };
}

/** The last row of a card, which opens the card's details. */
export function CardFooterButton({
  label,
  disabled,
  onPress,
  activeOpacity = 1,
  style = {},
}: CardFooterButtonProps) {
  const { theme } = useTheme();
  const styles = useStyles(Styles);
  return (
    <Touchable
      testID="card-footer-button"
      accessibilityRole="button"
      activeOpacity={activeOpacity}
      disabled={disabled}
      onPress={onPress}
      style={style.container}
    >
      <CardHighlightedRow>
        <View testID="text-container" style={[{ flexShrink: 1 }, style.textContainer]}>
          <FittingText testID="custom-text" style={[styles.footerText, style.text]}>
            {label}
          </FittingText>
        </View>
        <View testID="icon-container" style={style.iconContainer}>
          <ChevronRight color={theme.colors.cardFooterText} />
        </View>
      </CardHighlightedRow>
    </Touchable>
  );
}
