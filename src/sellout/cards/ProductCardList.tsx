import { memo, useMemo } from 'react';
import { FlatList, StyleSheet, Text } from 'react-native';
import type { AlertTagsMap } from '@/sellout/alerts/AlertTag';
import { useContextProductAlert } from '@/sellout/alerts/useContextProductAlert';
import { getCardRows } from '@/sellout/cards/getCardRows';
import { ProductCard } from '@/sellout/cards/ProductCard';
import type { GroupBy, ProductGroup } from '@/sellout/groupBy/groupProducts';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';

interface ProductCardListProps {
  groupedData: ProductGroup[];
  lastExtractionTime?: string;
  selectedFilter?: GroupBy;
  alertTagsMap: AlertTagsMap;
}

export const ProductCardList = memo(function ProductCardList({
  groupedData,
  lastExtractionTime,
  selectedFilter,
  alertTagsMap,
}: ProductCardListProps) {
  const { isFilterByOnlyAlert } = useContextProductAlert();
  const isGrouped = selectedFilter !== undefined;
  const rows = useMemo(
    () => getCardRows({ groupedData, isGrouped, isFilterByOnlyAlert, alertTagsMap }),
    [groupedData, isGrouped, isFilterByOnlyAlert, alertTagsMap],
  );

  return (
    <FlatList
      testID="products-table-scroll"
      data={rows}
      keyExtractor={({ key }) => key}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
      renderItem={({ item }) =>
        item.product ? (
          <ProductCard
            product={item.product}
            alertTagsMap={alertTagsMap}
            lastExtractionTime={lastExtractionTime}
            index={item.index}
          />
        ) : (
          <Text style={styles.title}>{item.title}</Text>
        )
      }
    />
  );
});

const styles = StyleSheet.create({
  content: { paddingHorizontal: Spacing.MEDIUM },
  title: {
    marginVertical: Spacing.SMALL,
    fontSize: 18,
    fontWeight: '600',
    color: Color.BLACK_800,
  },
});
