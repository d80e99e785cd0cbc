import { memo } from 'react';
import {
  Text,
  TouchableOpacity,
  type LayoutChangeEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import type { SortConfiguration } from '@/sellout/table/sortConfiguration';
import { Styles } from '@/sellout/table/table.styles';
import { North, SortFour, South } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';
import { useStyles } from '@/ui/theme/useStyles';

interface TableHeaderCellProps {
  columnTitle: string;
  colIdx: number;
  /** The column's width and the header's height are 0 until they are measured. */
  colWidth: number;
  headerHeight: number;
  /** Called at a press on the heading; without it, the column can't be sorted. */
  onPress?: (columnIndex: number) => void;
  onLayout: (event: LayoutChangeEvent) => void;
  extraStyle?: StyleProp<ViewStyle>;
  sortConfiguration?: SortConfiguration;
}

const icons = {
  asc: { Icon: North, testID: 'icon-north' },
  desc: { Icon: South, testID: 'icon-south' },
  none: { Icon: SortFour, testID: 'icon-four' },
};

export const TableHeaderCell = memo(function TableHeaderCell({
  columnTitle,
  colIdx,
  colWidth,
  headerHeight,
  onPress,
  onLayout,
  extraStyle,
  sortConfiguration,
}: TableHeaderCellProps) {
  const styles = useStyles(Styles);
  const isSorted = sortConfiguration?.columnIndex === colIdx;
  const { Icon, testID } = icons[isSorted ? sortConfiguration.direction : 'none'];
  return (
    <TouchableOpacity
      testID={`table-header-${colIdx}`}
      accessibilityRole={onPress && 'button'}
      accessibilityState={{ selected: isSorted }}
      activeOpacity={0.7}
      disabled={!onPress}
      style={[
        styles.headerCell,
        { minWidth: colWidth || undefined, minHeight: headerHeight || undefined },
        extraStyle,
      ]}
      onLayout={onLayout}
      onPress={() => onPress?.(colIdx)}
    >
      <Text testID={`table-header-text-${colIdx}`} style={styles.headerText}>
        {columnTitle}
      </Text>
      {onPress && <Icon testID={testID} width={16} height={16} color={Color.BLACK_500} />}
    </TouchableOpacity>
  );
});
