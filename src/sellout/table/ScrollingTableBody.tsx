import { memo } from 'react';
import { ScrollView, View } from 'react-native';
import { Styles } from '@/sellout/table/table.styles';
import { getRowKey, type TableBodyProps } from '@/sellout/table/TableBodyProps';
import { TableHeaderCell } from '@/sellout/table/TableHeaderCell';
import { useStyles } from '@/ui/theme/useStyles';

/** All columns scroll sideways together. */
export const ScrollingTableBody = memo(function ScrollingTableBody({
  columns,
  rows,
  measurements,
  sortConfiguration,
  onColumnPress,
  onHorizontalLayout,
  onHorizontalContentWidth,
}: TableBodyProps) {
  const styles = useStyles(Styles);
  const { colWidths, headerHeight, rowHeights } = measurements;
  return (
    <ScrollView
      testID="table-horizontal-scroll-view"
      horizontal
      showsHorizontalScrollIndicator={false}
      onLayout={({ nativeEvent }) => onHorizontalLayout(nativeEvent.layout.width)}
      onContentSizeChange={onHorizontalContentWidth}
    >
      <View style={styles.frame}>
        <View style={styles.headerRow}>
          {columns.map((columnTitle, column) => (
            <TableHeaderCell
              key={column}
              columnTitle={columnTitle}
              colIdx={column}
              colWidth={colWidths[column]}
              headerHeight={headerHeight}
              onPress={onColumnPress}
              onLayout={measurements.handleHeaderLayout(column)}
              sortConfiguration={sortConfiguration}
            />
          ))}
        </View>
        {rows.map((row, position) => {
          const rowKey = getRowKey(row, position);
          return (
            <View
              key={rowKey}
              testID={`table-row-${position}`}
              style={[styles.row, position % 2 === 1 && styles.oddRow]}
              onLayout={measurements.handleRowLayout(rowKey)}
            >
              {row.map((cell, column) => (
                <View
                  key={column}
                  testID={`table-cell-${column}`}
                  style={[
                    styles.cell,
                    styles.paddedCell,
                    { minWidth: colWidths[column] || undefined, minHeight: rowHeights.get(rowKey) },
                  ]}
                  onLayout={measurements.handleLayoutWidth(column)}
                >
                  {cell}
                </View>
              ))}
            </View>
          );
        })}
      </View>
    </ScrollView>
  );
});
