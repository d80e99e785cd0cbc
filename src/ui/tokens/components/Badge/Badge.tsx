import { Text, View, type StyleProp, type ViewStyle } from 'react-native';
import {
  createStyles,
  getVariantStyles,
  type BadgeVariant,
} from '@/ui/tokens/components/Badge/Badge.styles';
import { useTheme } from '@/ui/tokens/TokensIndex';

interface BadgeProps {
  label?: string;
  variant?: BadgeVariant;
  style?: StyleProp<ViewStyle>;
}

export function Badge({ label, variant = 'gray', style }: BadgeProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const { bg, border, text } = getVariantStyles(theme)[variant];

  return (
    <View
      accessible
      accessibilityRole="text"
      style={[styles.container, { backgroundColor: bg, borderColor: border }, style]}
    >
      <Text numberOfLines={1} style={[styles.text, { color: text }]}>
        {label}
      </Text>
    </View>
  );
}
