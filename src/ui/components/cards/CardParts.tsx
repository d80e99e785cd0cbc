import type { ReactNode } from 'react';
import { type StyleProp, type ViewStyle, View } from 'react-native';
import { Styles } from '@/ui/components/cards/Cards.styles';
import { useStyles } from '@/ui/theme/useStyles';

export interface CardPartProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

export function CardHeader({ children, style }: CardPartProps) {
  const styles = useStyles(Styles);
  return (
    <View testID="card-header" style={[styles.header, style]}>
      {children}
    </View>
  );
}

export function CardBody({ children, style }: CardPartProps) {
  const styles = useStyles(Styles);
  return (
    <View testID="card-body" style={[styles.body, style]}>
      {children}
    </View>
  );
}

export function CardFooter({ children, style }: CardPartProps) {
  const styles = useStyles(Styles);
  return (
    <View testID="card-footer" style={[styles.footer, style]}>
      {children}
    </View>
  );
}

export function CardHighlightedRow({ children, style }: CardPartProps) {
  const styles = useStyles(Styles);
  return (
    <View testID="card-highlighted-row" style={[styles.highlightedRow, style]}>
      {children}
    </View>
  );
}
