import { useState } from 'react';
import { View, type LayoutChangeEvent } from 'react-native';
import { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { PillarCriteriaList } from '@/perfect_store/pillarPerformance/criteria/PillarCriteriaList';
import {
  foldWithScroll,
  HEIGHT_INPUT,
} from '@/perfect_store/pillarPerformance/pillarScore/foldWithScroll';
import { PillarScoreCard } from '@/perfect_store/pillarPerformance/pillarScore/PillarScoreCard';
import { CARD_FOLD } from '@/perfect_store/pillarPerformance/pillarScore/useCardAnimatedStyles';
import { PerfectStoreConsolidatedTooltip } from '@/perfect_store/scores/PerfectStoreConsolidatedTooltip';
import { DailyScoreSwitchRow } from '@/perfect_store/pillarPerformance/DailyScoreSwitchRow';
import {
  LAST_CONNECTION_HEIGHT,
  LastConnectionText,
} from '@/perfect_store/pillarPerformance/LastConnectionText';
import { Styles } from '@/perfect_store/pillarPerformance/pillarPerformance.styles';
import { PillarFilterButtonRow } from '@/perfect_store/pillarPerformance/PillarFilterButtonRow';
import type {
  CriteriaFilter,
  CriteriaModel,
  PillarPerformanceModel,
} from '@/perfect_store/pillarPerformance/data/PillarPerformanceModel';
import { trackPillar } from '@/perfect_store/pillarPerformance/data/trackPillar';
import { useStyles } from '@/ui/theme/useStyles';

interface PillarPerformanceTabContentProps {
  pillar: PillarPerformanceModel;
  filteredCriterias: CriteriaModel[];
  selectedCriteriaIndex?: number;
  filter?: CriteriaFilter;
  lastUpdateAt: Date;
  /** The chosen day of a consolidation. */
  displayDate?: string;
  onCriteriaPress: (position: number) => void;
  onFilterSelected: (filter: CriteriaFilter) => void;
  onScoreInfoPress: () => void;
  /** Opens the sheet to choose a day in. */
  openModal: () => void;
  showDailyScore?: boolean;
  onShowDailyScorePress: (isShown: boolean) => void;
}

const HEADER_FOLD = CARD_FOLD + LAST_CONNECTION_HEIGHT;

/** A pillar's score above the list of its criteria; scrolling the list folds the score. */
export function PillarPerformanceTabContent({
  pillar,
  filteredCriterias,
  selectedCriteriaIndex,
  filter = 'losses',
  lastUpdateAt,
  displayDate,
  onCriteriaPress,
  onFilterSelected,
  onScoreInfoPress,
  openModal,
  showDailyScore = false,
  onShowDailyScorePress,
}: PillarPerformanceTabContentProps) {
  const styles = useStyles(Styles);
  const scrollOffset = useSharedValue(0);
  const [headerHeight, setHeaderHeight] = useState(0);
  const { formula } = pillar;
  // The header folds faster than the list scrolls: moving the cards up closes the gap.
  const followHeader = useAnimatedStyle(() => ({
    transform: [{ translateY: foldWithScroll(scrollOffset, HEIGHT_INPUT, [0, -HEADER_FOLD]) }],
  }));

  const measureHeader = ({ nativeEvent }: LayoutChangeEvent) => {
    // Only the unfolded header counts: the list would jump if its start followed the folding.
    if (scrollOffset.get() <= HEIGHT_INPUT[0]) setHeaderHeight(nativeEvent.layout.height);
  };

  return (
    <>
      <View style={styles.header} onLayout={measureHeader}>
        <LastConnectionText date={lastUpdateAt} scrollOffset={scrollOffset} />
        <PillarScoreCard
          scrollOffset={scrollOffset}
          title={pillar.title}
          score={pillar.score}
          bonus={pillar.bonus}
          disabled={!pillar.reported}
        />
        <View style={styles.controls}>
          <PillarFilterButtonRow filter={filter} onFilterSelected={onFilterSelected} />
          {formula && (
            <PerfectStoreConsolidatedTooltip
              consolidationFormula={{ type: formula.title, tip: formula.description }}
              boldFirstWord
              onPress={() => trackPillar('PRESS_PILLAR_CONSOLIDATION_INFO', pillar)}
            />
          )}
          {formula?.isAverage && (
            <DailyScoreSwitchRow
              isOn={showDailyScore}
              displayDate={displayDate}
              onChange={onShowDailyScorePress}
              onDatePress={openModal}
            />
          )}
        </View>
      </View>
      <PillarCriteriaList
        // A new key scrolls the list of another pillar back to its top.
        key={pillar.id}
        criterias={filteredCriterias}
        reachedTarget={pillar.reachedTarget}
        selectedCriteriaIndex={selectedCriteriaIndex}
        filter={filter}
        isAverage={formula?.isAverage}
        isAssortmentGrouped={pillar.isAssortmentGrouped}
        onPress={onCriteriaPress}
        onScoreInfoPress={onScoreInfoPress}
        scrollOffset={scrollOffset}
        contentStyle={{ paddingTop: headerHeight }}
        itemStyle={followHeader}
      />
    </>
  );
}
