import { FlashList, type ListRenderItem } from '@shopify/flash-list';
import { useEffect, type ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { CardTabs } from '@/image_recognition/results/list/CardTabs';
import { EmptyCardList } from '@/image_recognition/results/list/EmptyCardList';
import { MassEditSelectButton } from '@/image_recognition/results/list/MassEditSelectButton';
import { ViewAllProductsButton } from '@/image_recognition/results/list/ViewAllProductsButton';
import type { SearchScroll } from '@/image_recognition/results/screen/useSearchScroll';
import { Spacing } from '@/ui/theme/Spacing';

export interface CardListProps {
  /** The part of the screen above the cards, which scrolls with them. */
  header: ReactElement;
  scroll: SearchScroll;
  onResetFilters: () => void;
  isMassEditing?: boolean;
}

interface CardListContainerProps<Row> extends CardListProps {
  rows: Row[];
  renderRow: ListRenderItem<Row>;
  getRowKey: (row: Row, index: number) => string;
  getRowType?: (row: Row) => string;
  isEmpty: boolean;
  availableCount: number;
  missingCount: number;
  showMassEditing: boolean;
  showAllProductsButton: boolean;
}

/** The result list with the controls above and below the cards. Only visible cards are drawn. */
export function CardListContainer<Row>({
  header,
  scroll: { list, listRef, onLayout, minContentHeight },
  rows,
  renderRow,
  getRowKey,
  getRowType,
  isEmpty,
  availableCount,
  missingCount,
  showMassEditing,
  showAllProductsButton,
  isMassEditing = false,
  onResetFilters,
}: CardListContainerProps<Row>) {
  useEffect(() => {
    // In a browser, cards below another screen have no height. A list that became empty there would
    // expect flat cards and draw none, so it has to measure them anew.
    if (isEmpty) list?.clearLayoutCacheOnUpdate();
  }, [isEmpty, list]);

  return (
    <FlashList
      ref={listRef}
      testID="result-list"
      data={rows}
      renderItem={renderRow}
      keyExtractor={getRowKey}
      getItemType={getRowType}
      keyboardShouldPersistTaps="handled"
      // Otherwise the list would follow its first visible card when the order changes.
      maintainVisibleContentPosition={{ disabled: true }}
      onLayout={onLayout}
      contentContainerStyle={[styles.content, { minHeight: minContentHeight }]}
      ListHeaderComponentStyle={styles.header}
      ListHeaderComponent={
        <>
          {header}
          <CardTabs
            availableCount={availableCount}
            missingCount={missingCount}
            disabled={isMassEditing}
          />
          <MassEditSelectButton visibility={showMassEditing} />
          <EmptyCardList visible={isEmpty} />
        </>
      }
      ListFooterComponent={
        <ViewAllProductsButton
          visible={showAllProductsButton && !isMassEditing}
          onPress={onResetFilters}
        />
      }
    />
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: Spacing.MEDIUM },
  header: { paddingVertical: Spacing.MEDIUM, gap: Spacing.SMALL },
});
