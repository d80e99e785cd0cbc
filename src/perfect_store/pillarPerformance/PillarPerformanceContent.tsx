import { View } from 'react-native';
import { GestureDetector, type PanGesture } from 'react-native-gesture-handler';
import { SafeAreaView } from 'react-native-safe-area-context';
import { DateSelection } from '@/perfect_store/dateSelection/DateSelection';
import type {
  CriteriaFilter,
  PillarPerformanceModel,
} from '@/perfect_store/pillarPerformance/data/PillarPerformanceModel';
import { trackPillar } from '@/perfect_store/pillarPerformance/data/trackPillar';
import { OldScoreBanner } from '@/perfect_store/pillarPerformance/OldScoreBanner';
import { Styles } from '@/perfect_store/pillarPerformance/pillarPerformance.styles';
import { PillarPerformanceTabContent } from '@/perfect_store/pillarPerformance/PillarPerformanceTabContent';
import { PillarScoreInfoModal } from '@/perfect_store/pillarPerformance/PillarScoreInfoModal';
import { usePillarPerformanceDataState } from '@/perfect_store/pillarPerformance/usePillarPerformanceDataState';
import { PerfectStoreMixPanelEvents } from '@/perfect_store/state/PerfectStoreMixPanelEvents';
import { trackEvent } from '@/services/trackEvent';
import { Tab } from '@/ui/components/Tab/Tab';
import { useStyles } from '@/ui/theme/useStyles';

interface PillarPerformanceContentProps {
  pillars: PillarPerformanceModel[];
  /** The pillar whose tab is selected. */
  pillar: PillarPerformanceModel;
  lastUpdateAt: Date;
  showDailyScore: boolean;
  onShowDailyScorePress: (isShown: boolean) => void;
  onTabPress: (position: number) => void;
  gestureHandler: PanGesture;
  consolidationDates: string[];
  consolidationDateIndex: number;
  onConsolidationDateSelect: (index: number) => void;
  isOldScore?: boolean;
}

export function PillarPerformanceContent({
  pillars,
  pillar,
  lastUpdateAt,
  showDailyScore,
  onShowDailyScorePress,
  onTabPress,
  gestureHandler,
  consolidationDates,
  consolidationDateIndex,
  onConsolidationDateSelect,
  isOldScore = false,
}: PillarPerformanceContentProps) {
  const styles = useStyles(Styles);
  const tab = usePillarPerformanceDataState(pillars, pillar, onTabPress);

  const pressTab = (key: string) => {
    const pressed = pillars.find((other) => other.key === key);
    if (pressed) trackPillar('PRESS_PILLAR_TAB', pressed);
    tab.onTabChange(key);
  };
  const pressCriteria = (position: number) => {
    const { id, title } = tab.filteredCriterias[position];
    trackEvent(PerfectStoreMixPanelEvents.PRESS_PILLAR_CRITERIA, {
      action: 'Pressionou um card de critério em Performance de Pilares',
      open: String(position === tab.selectedCriteriaIndex),
      criteriaId: String(id),
      criteriaName: title,
    });
    tab.onCriteriaPress(position);
  };
  const selectFilter = (filter: CriteriaFilter) => {
    trackPillar('PRESS_PILLAR_FILTER', pillar, { filter });
    tab.setFilter(filter);
  };
  const switchDailyScore = (isShown: boolean) => {
    trackPillar('PRESS_PILLAR_DAILY_SCORES', pillar, { enabled: String(isShown) });
    onShowDailyScorePress(isShown);
  };
  const openDates = () => {
    trackPillar('OPEN_PILLAR_DATE_MODAL', pillar);
    tab.setIsConsolidateDateModalOpen(true);
  };
  const selectDate = (index: number) => {
    trackPillar('SELECT_PILLAR_DATE', pillar, { date: consolidationDates[index] });
    tab.setIsConsolidateDateModalOpen(false);
    onConsolidationDateSelect(index);
  };
  const closeDates = () => {
    trackPillar('CLOSE_PILLAR_DATE_MODAL', pillar);
    tab.setIsConsolidateDateModalOpen(false);
  };

  return (
    <SafeAreaView edges={['left', 'right', 'bottom']} style={styles.screen}>
      {isOldScore && <OldScoreBanner />}
      <Tab
        data={pillars}
        initialTab={pillar.key}
        style={{ container: styles.tabs, tab: styles.tab }}
        onChange={pressTab}
      />
      <GestureDetector gesture={gestureHandler} touchAction="pan-y">
        <View collapsable={false} style={styles.swipeArea}>
          <PillarPerformanceTabContent
            pillar={pillar}
            filteredCriterias={tab.filteredCriterias}
            selectedCriteriaIndex={tab.selectedCriteriaIndex}
            filter={tab.filter}
            lastUpdateAt={lastUpdateAt}
            displayDate={consolidationDates.at(consolidationDateIndex)}
            onCriteriaPress={pressCriteria}
            onFilterSelected={selectFilter}
            onScoreInfoPress={() => tab.setIsInfoModalVisible(true)}
            openModal={openDates}
            showDailyScore={showDailyScore}
            onShowDailyScorePress={switchDailyScore}
          />
        </View>
      </GestureDetector>
      <PillarScoreInfoModal
        isVisible={tab.isInfoModalVisible}
        isCompound={tab.isSelectedCriteriaCompound}
        onClose={() => tab.setIsInfoModalVisible(false)}
      />
      <DateSelection
        isVisible={tab.isConsolidateDateModalOpen}
        periods={consolidationDates}
        selectedIndex={consolidationDateIndex}
        onPeriodPress={selectDate}
        onClose={closeDates}
      />
    </SafeAreaView>
  );
}
