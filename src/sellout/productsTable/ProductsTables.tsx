import { memo, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { GroupBy, ProductGroup } from '@/sellout/groupBy/groupProducts';
import { ProductsTableSection } from '@/sellout/productsTable/ProductsTableSection';
import { TablePage } from '@/sellout/table/TablePage';
import { usePagePosition } from '@/sellout/table/usePagePosition';
import { Spacing } from '@/ui/theme/Spacing';

interface ProductsTablesProps {
  groupedData: ProductGroup[];
  lastExtractionTime?: string;
  selectedFilter?: GroupBy;
  searchValue: string;
}

/** The tables of so many products are drawn at once, the others when the user scrolls near them. */
const DRAWN_AT_ONCE = 20;
const ROW_HEIGHT = 80;

/** A table for each group. */
export const ProductsTables = memo(function ProductsTables({
  groupedData,
  lastExtractionTime,
  selectedFilter,
  searchValue,
}: ProductsTablesProps) {
  return (
    <TablePage testID="products-table-scroll" contentContainerStyle={styles.content}>
      {groupedData.map(({ title, products }, position) => {
        const groupsAbove = groupedData.slice(0, position);
        const productsAbove = groupsAbove.reduce((sum, group) => sum + group.products.length, 0);
        return (
          <WhenNear
            key={`table-${selectedFilter}-${title}-search-${searchValue}`}
            isNearAtFirst={productsAbove < DRAWN_AT_ONCE}
            usualHeight={products.length * ROW_HEIGHT}
          >
            <ProductsTableSection
              title={title}
              products={products}
              lastExtractionTime={lastExtractionTime}
            />
          </WhenNear>
        );
      })}
    </TablePage>
  );
});

interface WhenNearProps {
  isNearAtFirst: boolean;
  usualHeight: number;
  children: ReactNode;
}

/** Keeps a table's space free until the user scrolls near it, and draws the table from then on. */
function WhenNear({ isNearAtFirst, usualHeight, children }: WhenNearProps) {
  const view = useRef<View>(null);
  const [isNear, setIsNear] = useState(isNearAtFirst);
  const { height: screen } = useWindowDimensions();
  usePagePosition(view, (top, height) => {
    if (top < 2 * screen && top + height > -screen) setIsNear(true);
  });
  return (
    <View ref={view} collapsable={false} style={!isNear && { height: usualHeight }}>
      {isNear && children}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: Spacing.MEDIUM },
});
