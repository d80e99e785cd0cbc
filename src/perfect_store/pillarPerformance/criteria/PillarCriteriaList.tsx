import { memo, useCallback, useEffect, useState, type ComponentProps } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { useAnimatedScrollHandler, type SharedValue } from 'react-native-reanimated';
import { ConsolidationSummaryCriteriaCard } from '@/perfect_store/pillarPerformance/criteria/cards/ConsolidationSummaryCriteriaCard';
import { GroupedAssortmentCriteriaCard } from '@/perfect_store/pillarPerformance/criteria/cards/GroupedAssortmentCriteriaCard';
import { PillarCriteriaCard } from '@/perfect_store/pillarPerformance/criteria/cards/PillarCriteriaCard';
import { Congratulations } from '@/perfect_store/pillarPerformance/criteria/Congratulations';
import { Styles } from '@/perfect_store/pillarPerformance/criteria/criteria.styles';
import type {
  CriteriaFilter,
  CriteriaModel,
} from '@/perfect_store/pillarPerformance/data/PillarPerformanceModel';
import { HEIGHT_INPUT } from '@/perfect_store/pillarPerformance/pillarScore/foldWithScroll';
import { PerfectStoreMixPanelEvents } from '@/perfect_store/state/PerfectStoreMixPanelEvents';
import { trackEvent } from '@/services/trackEvent';
import { useLatest } from '@/ui/hooks/useLatest';
import { useStyles } from '@/ui/theme/useStyles';

interface PillarKind {
  /** Whether the pillar's score is the average of several days. */
  isAverage?: boolean;
  isAssortmentGrouped?: boolean;
}

interface PillarCriteriaListProps extends PillarKind {
  criterias: CriteriaModel[];
  /** Whether the whole pillar has reached its target. */
  reachedTarget?: boolean;
  selectedCriteriaIndex?: number;
  filter?: CriteriaFilter;
  onPress: (position: number) => void;
  onScoreInfoPress: () => void;
  /** Receives how far the list is scrolled. */
  scrollOffset: SharedValue<number>;
  contentStyle?: StyleProp<ViewStyle>;
  /** The style of each single item in the list. */
  itemStyle?: ComponentProps<typeof Animated.View>['style'];
}

export function PillarCriteriaList({
  criterias,
  reachedTarget = false,
  selectedCriteriaIndex,
  filter = 'losses',
  isAverage = false,
  isAssortmentGrouped = false,
  onPress,
  onScoreInfoPress,
  scrollOffset,
  contentStyle,
  itemStyle,
}: PillarCriteriaListProps) {
  const styles = useStyles(Styles);
  useEffect(() => scrollOffset.set(0), [scrollOffset]);
  const [height, setHeight] = useState(0);
  // A short list is padded just enough that the header above can fold. With more, the screen would
  // look empty whenever a long card closes.
  const minHeight = height + HEIGHT_INPUT[1];
  const followScroll = useAnimatedScrollHandler((event) => {
    scrollOffset.set(event.contentOffset.y);
  });

  // These functions stay the same at every drawing, so that a press redraws only the cards it
  // changes.
  const latestOnPress = useLatest(onPress);
  const latestOnScoreInfoPress = useLatest(onScoreInfoPress);
  const press = useCallback((position: number) => latestOnPress.current(position), [latestOnPress]);
  const showScoreInfo = useCallback(
    ({ id, title }: CriteriaModel) => {
      trackEvent(PerfectStoreMixPanelEvents.PRESS_PILLAR_CRITERIA_INFO, {
        action: 'Pressionou a informação de critério em Performance de Pilares',
        criteriaId: String(id),
        criteriaName: title,
        compound: String(isAssortmentGrouped),
      });
      latestOnScoreInfoPress.current();
    },
    [latestOnScoreInfoPress, isAssortmentGrouped],
  );

  return (
    <Animated.FlatList
      testID="pillar-criteria-list"
      data={criterias}
      extraData={selectedCriteriaIndex}
      keyExtractor={({ id }) => String(id)}
      ListHeaderComponent={
        reachedTarget ? (
          <Animated.View style={itemStyle}>
            <Congratulations />
          </Animated.View>
        ) : undefined
      }
      CellRendererComponentStyle={itemStyle}
      renderItem={({ item, index }) => (
        <CriteriaCard
          criteria={item}
          position={index}
          filter={filter}
          isExpanded={index === selectedCriteriaIndex}
          isAverage={isAverage}
          isAssortmentGrouped={isAssortmentGrouped}
          onPress={press}
          onScoreInfoPress={showScoreInfo}
        />
      )}
      style={styles.list}
      contentContainerStyle={[styles.listContent, { minHeight }, contentStyle]}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      showsVerticalScrollIndicator={false}
      alwaysBounceVertical={false}
      scrollEventThrottle={16}
      onScroll={followScroll}
    />
  );
}

interface CriteriaCardProps extends Required<PillarKind> {
  criteria: CriteriaModel;
  position: number;
  filter: CriteriaFilter;
  isExpanded: boolean;
  onPress: (position: number) => void;
  onScoreInfoPress: (criteria: CriteriaModel) => void;
}

const CriteriaCard = memo(function CriteriaCard({
  position,
  isAverage,
  isAssortmentGrouped,
  onPress,
  onScoreInfoPress,
  ...card
}: CriteriaCardProps) {
  const { criteria } = card;
  const props = {
    ...card,
    onPress: () => onPress(position),
    onScoreInfoPress: () => onScoreInfoPress(criteria),
  };
  if (isAverage && criteria.consolidationSummaryCriterias.length > 0) {
    return <ConsolidationSummaryCriteriaCard {...props} />;
  }
  return criteria.compound && isAssortmentGrouped ? (
    <GroupedAssortmentCriteriaCard {...props} />
  ) : (
    <PillarCriteriaCard {...props} />
  );
});
