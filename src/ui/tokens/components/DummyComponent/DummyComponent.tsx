import { Text, View, type StyleProp, type TextStyle } from 'react-native';
import { createStyles } from '@/ui/tokens/components/DummyComponent/DummyComponent.styles';
import type { TokenTheme } from '@/ui/tokens/foundation/createTokenTheme';
import { useTheme } from '@/ui/tokens/TokensIndex';

type ColorName = keyof TokenTheme['colors'];

const VARIANT_COLORS = {
  default: 'textPrimary',
  error: 'textError',
  success: 'textSuccess',
} as const satisfies Record<string, ColorName>;

interface DummyComponentProps {
  label?: string;
  variant?: keyof typeof VARIANT_COLORS;
  /** Replaces the variant's colour. */
  color?: ColorName;
  style?: StyleProp<TextStyle>;
}

/** A sample text that shows which theme is active. */
export function DummyComponent({
  label = 'Kestrune DS',
  variant = 'error',
  color = VARIANT_COLORS[variant],
  style,
}: DummyComponentProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  return (
    <View style={styles.box}>
      <Text style={[styles.text, { color: theme.colors[color] }, style]}>{label}</Text>
    </View>
  );
}
