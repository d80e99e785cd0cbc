import {
  Pressable,
  type GestureResponderEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { ButtonContent, type ButtonContentProps } from '@/ui/components/buttons/ButtonContent';
import { Styles } from '@/ui/components/buttons/CoreButton.styles';
import { getButtonColors, type ButtonType } from '@/ui/components/buttons/getButtonColors';
import { usePressLock } from '@/ui/components/buttons/usePressLock';
import { useTouchArea } from '@/ui/hooks/useTouchArea';
import { TOUCHABLE_ACTIVE_OPACITY } from '@/ui/theme/StylesFactory';
import { useTheme } from '@/ui/theme/useTheme';

export interface CoreButtonProps extends Omit<ButtonContentProps, 'color'> {
  type: ButtonType;
  fill?: 'solid' | 'outline' | 'none';
  /** Lets the button fill the free width of its row; otherwise it is centred. */
  block?: boolean;
  disabled?: boolean;
  /** For a button that is one of several to choose from. */
  isSelected?: boolean;
  onPress?: (event: GestureResponderEvent) => void;
  /** Runs when the disabled button is pressed, for instance to explain why it is disabled. */
  onDisabledPress?: () => void;
  /** Ignores further presses for this time; 0 accepts all. */
  debounceMs?: number;
  padding?: { vertical?: number; horizontal?: number };
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export function CoreButton({
  type,
  fill = 'solid',
  size = 'medium',
  shape = 'default',
  block = false,
  disabled = false,
  isSelected,
  onPress,
  onDisabledPress,
  debounceMs = 1000,
  padding = {},
  style,
  testID = 'button-wrapper',
  ...content
}: CoreButtonProps) {
  const { theme } = useTheme();
  const styles = new Styles(theme).get(type);
  const colors = getButtonColors(type, theme.colors);
  const enabledColor = fill === 'solid' ? colors.label : colors.outlineLabel;
  const passLock = usePressLock(debounceMs);
  const { hitSlop, fitFinger } = useTouchArea();

  return (
    <Pressable
      testID={testID}
      accessibilityRole="button"
      accessibilityState={{ selected: isSelected, disabled }}
      // With `onDisabledPress`, a disabled button still reacts to presses.
      disabled={disabled && !onDisabledPress}
      hitSlop={hitSlop}
      onLayout={fitFinger}
      onPress={(event) => (disabled ? onDisabledPress?.() : passLock(() => onPress?.(event)))}
      style={({ pressed }) => [
        styles.base,
        styles[fill],
        typeof size === 'number' ? { height: size, justifyContent: 'center' } : styles[size],
        disabled && styles.disabled,
        block ? styles.block : styles.inline,
        styles[shape],
        !!padding.vertical && { paddingVertical: padding.vertical },
        !!padding.horizontal && { paddingHorizontal: padding.horizontal },
        style,
        pressed && !disabled && { opacity: TOUCHABLE_ACTIVE_OPACITY },
      ]}
    >
      <ButtonContent
        {...content}
        size={size}
        shape={shape}
        color={disabled ? colors.disabledLabel : enabledColor}
      />
    </Pressable>
  );
}
