import type { ListRenderItem } from '@shopify/flash-list';
import { useCallback, useMemo } from 'react';
import { GroupHeading } from '@/image_recognition/results/grouped/GroupHeading';
import { listRows, type GroupedRow } from '@/image_recognition/results/grouped/listRows';
import { formatProductSharePercentage } from '@/image_recognition/results/grouped/shareTexts';
import {
  CardListContainer,
  type CardListProps,
} from '@/image_recognition/results/list/CardListContainer';
import { ProductCard } from '@/image_recognition/results/list/ProductCard';
import { useCardList } from '@/image_recognition/results/list/useCardList';
import { useCardPress } from '@/image_recognition/results/list/useCardPress';
import { ResultType, Tabs } from '@/image_recognition/state/enums/results';
import type { ResultItem } from '@/image_recognition/state/results/ResultItem';

interface GroupedCardListProps extends CardListProps {
  onCardPress: (item: ResultItem) => void;
}

/** The products in groups, each below a heading with its totals. */
export function GroupedCardList({
  onCardPress,
  isMassEditing = false,
  ...frame
}: GroupedCardListProps) {
  const { cards, groupCards, activeTab, selectedCards, isEditable, ...controls } = useCardList();
  const press = useCardPress(isMassEditing, onCardPress);
  const rows = useMemo(() => listRows(groupCards), [groupCards]);
  const renderRow = useCallback<ListRenderItem<GroupedRow>>(
    ({ item: { node } }) =>
      node.type === ResultType.GROUP ? (
        <GroupHeading group={node} isAvailable={activeTab === Tabs.AVAILABLE} />
      ) : (
        <ProductCard
          item={node}
          isEditable={isEditable}
          isMassEditing={isMassEditing}
          isSelected={selectedCards.includes(node.ean)}
          onPress={press}
          share={getShare(node)}
        />
      ),
    [activeTab, isEditable, isMassEditing, selectedCards, press],
  );

  return (
    <CardListContainer
      {...frame}
      {...controls}
      isMassEditing={isMassEditing}
      rows={rows}
      renderRow={renderRow}
      getRowKey={getRowKey}
      getRowType={getRowType}
      isEmpty={cards.length === 0}
    />
  );
}

const getRowKey = ({ key }: GroupedRow) => key;

const getRowType = ({ node }: GroupedRow) =>
  node.type === ResultType.GROUP ? `group-${Math.min(node.level, 2)}` : 'product';

function getShare(item: ResultItem): string | undefined {
  const { aggregatedPercentage: share, presenceShelf, presencePallet, presenceTotal } = item;
  const isPresent = presenceShelf || presencePallet || presenceTotal;
  if (!isPresent || share === undefined || Number.isNaN(share)) return undefined;
  return `${formatProductSharePercentage(share)}%`;
}
