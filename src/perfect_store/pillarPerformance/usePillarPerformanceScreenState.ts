import { useState } from 'react';
import type { PillarPerformanceModel } from '@/perfect_store/pillarPerformance/data/PillarPerformanceModel';
import { usePerfectStorePillarPerformanceApi } from '@/perfect_store/pillarPerformance/data/usePerfectStorePillarPerformanceApi';
import { usePerformancePillarAnalytics } from '@/perfect_store/pillarPerformance/usePerformancePillarAnalytics';
import type { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import type { RouteParams } from '@/services/navigation/RouteParams';
import { useRefetchOnFocus } from '@/ui/hooks/useRefetchOnFocus';
import { useSwipeableTab } from '@/ui/hooks/useSwipeableTab';
import { ScreenStates } from '@/ui/screenStates/ScreenStates';

type Params = RouteParams[typeof NavigationRoutes.PERFECT_STORE_PILLAR_PERFORMANCE];

export function usePillarPerformanceScreenState({
  posId,
  strategyId,
  employeeId,
  date,
  isConsolidated,
  pillarId,
}: Params) {
  const type = isConsolidated ? 'consolidated' : 'daily';
  usePerformancePillarAnalytics({ posId, strategyId, employeeId, type, date });

  // The pillars shown last: their tabs stay while another day loads.
  const [pillars, setPillars] = useState<PillarPerformanceModel[]>([]);
  const [initialTab, setInitialTab] = useState<number>();
  const { tabIndex, setTabIndex, gestureHandler } = useSwipeableTab(pillars, initialTab ?? 0);

  // A newly selected pillar shows its whole score and its first day.
  const start = { tabIndex, forceDaily: false, dateIndex: 0 };
  const [choice, setChoice] = useState(start);
  if (choice.tabIndex !== tabIndex) setChoice(start);
  const { forceDaily, dateIndex } = choice;

  const day = pillars.at(tabIndex)?.daysOfConsolidation.at(dateIndex);
  const { state, refetch } = usePerfectStorePillarPerformanceApi({
    posId,
    strategyId,
    employeeId,
    date: day?.baseDate ?? date,
    forceDaily: forceDaily || isConsolidated === false,
  });
  useRefetchOnFocus(refetch);

  if (state.state !== ScreenStates.DATA) return state;

  const lastTab = state.data.length - 1;
  if (state.data !== pillars) {
    setPillars(state.data);
    if (initialTab === undefined) setInitialTab(findPillar(state.data, pillarId));
    else if (tabIndex > lastTab) setTabIndex(lastTab);
  }

  const selectedPillar = state.data[Math.min(tabIndex, lastTab)];
  return {
    state: ScreenStates.DATA as const,
    data: {
      pillars: state.data,
      selectedPillar,
      tabIndex,
      setTabIndex,
      gestureHandler,
      forceDaily,
      setForceDaily: (isForced: boolean) => setChoice({ ...start, forceDaily: isForced }),
      dateIndex,
      setDateIndex: (index: number) => setChoice({ ...choice, dateIndex: index }),
      consolidationDates: selectedPillar.daysOfConsolidation.map(({ displayDate }) => displayDate),
    },
  };
}

/** Compares ids as numbers, because the score engine writes some of them as text. */
const findPillar = (pillars: PillarPerformanceModel[], pillarId?: number): number =>
  Math.max(
    0,
    pillars.findIndex(({ id }) => String(id) === String(pillarId)),
  );
