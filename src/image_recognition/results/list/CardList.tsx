import type { ListRenderItem } from '@shopify/flash-list';
import { useCallback } from 'react';
import {
  CardListContainer,
  type CardListProps,
} from '@/image_recognition/results/list/CardListContainer';
import { ProductCard } from '@/image_recognition/results/list/ProductCard';
import { useCardList } from '@/image_recognition/results/list/useCardList';
import { useCardPress } from '@/image_recognition/results/list/useCardPress';
import type { ResultItem } from '@/image_recognition/state/results/ResultItem';

interface FlatCardListProps extends CardListProps {
  onCardPress: (item: ResultItem) => void;
}

export function CardList({ onCardPress, isMassEditing = false, ...frame }: FlatCardListProps) {
  const { cards, selectedCards, isEditable, ...controls } = useCardList();
  const press = useCardPress(isMassEditing, onCardPress);
  const renderRow = useCallback<ListRenderItem<ResultItem>>(
    ({ item }) => (
      <ProductCard
        item={item}
        isEditable={isEditable}
        isMassEditing={isMassEditing}
        isSelected={selectedCards.includes(item.ean)}
        onPress={press}
      />
    ),
    [isEditable, isMassEditing, selectedCards, press],
  );

  return (
    <CardListContainer
      {...frame}
      {...controls}
      isMassEditing={isMassEditing}
      rows={cards}
      renderRow={renderRow}
      getRowKey={getCardKey}
      isEmpty={cards.length === 0}
    />
  );
}

/** Products without an EAN are told apart by their position. */
const getCardKey = ({ ean }: ResultItem, index: number) => ean || `no-ean-${index}`;
