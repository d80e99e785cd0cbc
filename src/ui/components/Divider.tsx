import type { ReactNode } from 'react';
import { Text, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Styles } from '@/ui/components/Divider.styles';
import { useStyles } from '@/ui/theme/useStyles';

interface DividerProps {
  /** A text in the line. */
  children?: ReactNode;
  /** `text` applies only to a centred text. */
  style?: {
    container?: StyleProp<ViewStyle>;
    line?: StyleProp<ViewStyle>;
    text?: StyleProp<TextStyle>;
  };
  /** The width of the short line beside a left or right text; 0 draws none. */
  alignGap?: number;
  align?: 'left' | 'right' | 'center';
}

export function Divider({ children, style = {}, alignGap = 0, align = 'center' }: DividerProps) {
  const styles = useStyles(Styles);
  const line = [styles.line, style.line];

  if (!children) {
    return (
      <View testID="divider" style={style.container}>
        <View style={line} />
      </View>
    );
  }

  const shortLine = [...line, alignGap ? { width: alignGap, flexGrow: 0 } : styles.noLine];
  const sideMargin = align === 'left' ? styles.rightMargin : styles.leftMargin;
  const hasTwoLines = align === 'center' || alignGap !== 0;
  return (
    <View testID="divider" style={[styles.childrenContentWrapper, style.container]}>
      <View style={align === 'left' ? shortLine : line} />
      <Text
        style={[
          styles.text,
          hasTwoLines ? styles.horizontalMargin : sideMargin,
          align === 'center' && style.text,
        ]}
      >
        {children}
      </Text>
      <View style={align === 'right' ? shortLine : line} />
    </View>
  );
}
