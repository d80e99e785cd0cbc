import { Pressable, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { useFocusFlag } from '@/ui/tokens/components/fields/useFocusFlag';
import { createStyles } from '@/ui/tokens/components/Toggle/Toggle.styles';
import { useTheme } from '@/ui/tokens/TokensIndex';

interface ToggleProps {
  value?: boolean;
  /** Gets the opposite of the current value. The switch moves only when the caller changes it. */
  onValueChange?: (value: boolean) => void;
  disabled?: boolean;
  label?: string;
  supportingText?: string;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
}

export function Toggle({
  value = false,
  onValueChange,
  disabled = false,
  label,
  supportingText,
  accessibilityLabel,
  style,
}: ToggleProps) {
  const styles = createStyles(useTheme());
  const { isFocused, focusHandlers } = useFocusFlag();

  return (
    <View style={[styles.row, style]}>
      <Pressable
        accessibilityRole="switch"
        accessibilityLabel={accessibilityLabel ?? label}
        aria-checked={value}
        aria-disabled={disabled}
        disabled={disabled}
        hitSlop={10}
        style={styles.target}
        onPress={() => onValueChange?.(!value)}
        {...focusHandlers}
      >
        {isFocused && (
          <>
            <View style={styles.outerBand} />
            <View style={styles.innerBand} />
          </>
        )}
        <View style={[styles.track, value && styles.on, disabled && styles.disabledTrack]}>
          <View style={[styles.thumb, disabled && styles.disabledThumb]} />
        </View>
      </Pressable>
      {!!(label || supportingText) && (
        <View style={styles.texts}>
          {!!label && <Text style={styles.label}>{label}</Text>}
          {!!supportingText && <Text style={styles.supportingText}>{supportingText}</Text>}
        </View>
      )}
    </View>
  );
}
