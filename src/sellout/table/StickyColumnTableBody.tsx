import { memo, useMemo } from 'react';
import { ScrollView, View } from 'react-native';
import { getTableKey } from '@/sellout/table/sortConfiguration';
import { getWidestCells } from '@/sellout/table/getWidestCells';
import { Styles } from '@/sellout/table/table.styles';
import { getRowKey, type TableBodyProps } from '@/sellout/table/TableBodyProps';
import { TableHeaderCell } from '@/sellout/table/TableHeaderCell';
import { useRowWindow } from '@/sellout/table/useRowWindow';
import { useStyles } from '@/ui/theme/useStyles';

/** The first column stands still while the others scroll sideways; it sets the rows' heights. */
export const StickyColumnTableBody = memo(function StickyColumnTableBody({
  columns,
  rows,
  measurements,
  sortConfiguration,
  onColumnPress,
  onHorizontalLayout,
  onHorizontalContentWidth,
}: TableBodyProps) {
  const styles = useStyles(Styles);
  const { colWidths, rowHeights, headerHeight, isMeasured } = measurements;
  const rowKeys = useMemo(() => rows.map(getRowKey), [rows]);
  const widestCells = useMemo(() => getWidestCells(rows), [rows]);
  const { rows: rowsView, window } = useRowWindow(rowKeys, rowHeights);
  const { first, end, above, below } = window;
  const drawn = isMeasured ? rows.slice(first, end) : [];
  // Sorting creates new rows, not a new body, which would scroll back to its first column.
  const bodyKey = getTableKey(sortConfiguration);

  const drawHeader = (column: number) => (
    <TableHeaderCell
      key={column}
      columnTitle={columns[column]}
      colIdx={column}
      colWidth={colWidths[column]}
      headerHeight={headerHeight}
      onPress={onColumnPress}
      onLayout={measurements.handleHeaderLayout(column)}
      sortConfiguration={sortConfiguration}
    />
  );
  const getRowStyle = (position: number) => [styles.row, position % 2 === 1 && styles.oddRow];

  return (
    <View style={styles.stickyTable}>
      <View style={styles.stickyColumn}>
        <View style={styles.headerRow}>{drawHeader(0)}</View>
        <View
          ref={rowsView}
          collapsable={false}
          style={{ paddingTop: above, paddingBottom: below }}
        >
          {drawn.map(([cell], index) => {
            const position = first + index;
            const rowKey = rowKeys[position];
            return (
              <View
                key={`${bodyKey}-${rowKey}`}
                testID="table-cell-0"
                style={[getRowStyle(position), styles.clipped]}
                onLayout={measurements.handleRowLayout(rowKey)}
              >
                <View
                  style={[styles.cell, styles.paddedCell]}
                  onLayout={measurements.handleLayoutWidth(0)}
                >
                  {cell}
                </View>
              </View>
            );
          })}
        </View>
      </View>
      <View style={styles.separator} />
      <ScrollView
        testID="table-horizontal-scroll-view"
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.scrollingPart}
        onLayout={({ nativeEvent }) => onHorizontalLayout(nativeEvent.layout.width)}
        onContentSizeChange={onHorizontalContentWidth}
      >
        <View>
          <View style={styles.headerRow}>
            {columns.slice(1).map((_, index) => drawHeader(index + 1))}
          </View>
          <View
            aria-hidden
            importantForAccessibility="no-hide-descendants"
            style={[styles.row, styles.sample]}
          >
            {widestCells.slice(1).map((cell, index) => (
              <View
                key={index}
                style={styles.cell}
                onLayout={measurements.handleLayoutWidth(index + 1)}
              >
                {cell}
              </View>
            ))}
          </View>
          <View style={{ paddingTop: above, paddingBottom: below }}>
            {drawn.map((row, index) => {
              const position = first + index;
              const rowKey = rowKeys[position];
              const height = rowHeights.get(rowKey);
              return (
                <View
                  key={`${bodyKey}-${rowKey}`}
                  testID={`table-row-${position}`}
                  // Invisible until its height is known, so that a new row doesn't jump.
                  style={[getRowStyle(position), { height, opacity: height ? 1 : 0 }]}
                >
                  {row.slice(1).map((cell, column) => (
                    <View
                      key={column}
                      testID={`table-cell-${column + 1}`}
                      style={[styles.cell, styles.clipped, { width: colWidths[column + 1] }]}
                    >
                      {cell}
                    </View>
                  ))}
                </View>
              );
            })}
          </View>
        </View>
      </ScrollView>
    </View>
  );
});
