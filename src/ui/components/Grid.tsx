import { Children, type ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';
import {
  getContainerStyle,
  getItemContainerStyle,
  getItemStyle,
} from '@/ui/components/Grid.styles';

interface GridProps {
  /** Number of columns. */
  col?: number;
  rowGap?: number;
  columnGap?: number;
  /** Lets the cells of a row that is not full share the free width. */
  fill?: boolean;
  align?: ViewStyle['alignItems'];
  justify?: ViewStyle['justifyContent'];
  children?: ReactNode;
}

const DEFAULT_NUM_COLUMNS = 1;
const DEFAULT_ROW_GAP = 0;
const DEFAULT_COLUMN_GAP = 0;

export function Grid({
  col = DEFAULT_NUM_COLUMNS,
  rowGap = DEFAULT_ROW_GAP,
  columnGap = DEFAULT_COLUMN_GAP,
  fill = false,
  align,
  justify,
  children,
}: GridProps) {
  return (
    <View testID="grid" style={getContainerStyle(rowGap, columnGap, { align, justify })}>
      {Children.map(Children.toArray(children), (child) => (
        <View style={getItemContainerStyle(col, fill)}>
          <View style={getItemStyle(rowGap, columnGap)}>{child}</View>
        </View>
      ))}
    </View>
  );
}
