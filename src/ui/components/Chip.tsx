import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Styles } from '@/ui/components/Chip.styles';
import { useStyles } from '@/ui/theme/useStyles';
import { CustomText } from '@/ui/typography/TypographyIndex';

interface ChipProps {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  color?: 'info' | 'danger' | 'warning' | 'success' | 'disabled';
}

/** A short text about a state, on that state's colour. */
export function Chip({ style, children, color }: ChipProps) {
  const styles = useStyles(Styles);
  const variant = color && styles[color];
  return (
    <View style={[styles.container, variant, style]}>
      <CustomText style={[styles.text, variant]}>{children}</CustomText>
    </View>
  );
}
