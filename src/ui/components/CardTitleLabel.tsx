import type { ReactNode } from 'react';
import { Text, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Styles } from '@/ui/components/CardTitleLabel.styles';
import { useStyles } from '@/ui/theme/useStyles';

interface CardTitleLabelProps {
  title: ReactNode;
  label: string;
  style?: {
    container?: StyleProp<ViewStyle>;
    title?: StyleProp<TextStyle>;
    label?: StyleProp<TextStyle>;
  };
}

/** A large score above its caption. */
export function CardTitleLabel({ title, label, style }: CardTitleLabelProps) {
  const styles = useStyles(Styles);
  return (
    <View style={style?.container}>
      <Text style={[styles.title, style?.title]}>{title}</Text>
      <Text style={[styles.label, style?.label]}>{label}</Text>
    </View>
  );
}
