import { useMemo } from 'react';
import { FlatList, useWindowDimensions, View } from 'react-native';
import { PerfectStoreMixPanelEvents } from '@/perfect_store/state/PerfectStoreMixPanelEvents';
import { useQorla } from '@/perfect_store/state/useQorla';
import type { StrategyListItem } from '@/perfect_store/strategies/StrategyListItem';
import { StrategyCard } from '@/perfect_store/strategyCard/StrategyCard';
import { getStrategyKeys } from '@/perfect_store/strategyList/getStrategyKeys';
import { Styles } from '@/point_of_sale/perfectStoreWidget/PerfectStoreWidget.styles';
import { trackEvent } from '@/services/trackEvent';
import { Spacing } from '@/ui/theme/Spacing';
import { useStyles } from '@/ui/theme/useStyles';

interface StrategyCardsRowProps {
  strategies: StrategyListItem[];
  isInsideNativeScreen?: boolean;
  onCardClick: (employeeId: number, strategyId: number) => void;
}

export function StrategyCardsRow({
  strategies,
  isInsideNativeScreen = false,
  onCardClick,
}: StrategyCardsRowProps) {
  const styles = useStyles(Styles);
  const { width } = useWindowDimensions();
  const qorla = String(useQorla());
  // A strategy can be listed twice, with a score of the day and one of the period.
  const keys = useMemo(() => getStrategyKeys(strategies), [strategies]);

  const open = ({ id, title, employeeId, consolidationEnabled }: StrategyListItem) => {
    trackEvent(PerfectStoreMixPanelEvents.PRESS_STRATEGY_CARD, {
      action: 'Pressionou card de estratégia',
      strategyId: String(id),
      strategyName: title,
      qorla,
      consolidated: String(consolidationEnabled),
    });
    onCardClick(employeeId, id);
  };

  return (
    <FlatList
      testID="strategies-list-data"
      horizontal
      showsHorizontalScrollIndicator={false}
      data={strategies}
      keyExtractor={(_, position) => keys[position]}
      style={isInsideNativeScreen && styles.nativeList}
      contentContainerStyle={isInsideNativeScreen ? styles.nativeRow : styles.row}
      renderItem={({ item, index }) => (
        <View style={cardContainerStyle(index, width)}>
          <StrategyCard
            strategy={item}
            isInsideNativeScreen={isInsideNativeScreen}
            onPress={() => open(item)}
          />
        </View>
      )}
    />
  );
}

/** Narrower than the window, so that the next card peeks in. */
const cardContainerStyle = (position: number, windowWidth: number) => ({
  width: 0.75 * windowWidth,
  marginLeft: position === 0 ? 0 : Spacing.MEDIUM,
});
