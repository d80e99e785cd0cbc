import { PillarPerformanceContent } from '@/perfect_store/pillarPerformance/PillarPerformanceContent';
import { usePillarPerformanceScreenState } from '@/perfect_store/pillarPerformance/usePillarPerformanceScreenState';
import type { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { useRouteParams } from '@/services/navigation/useRouteParams';
import { ScreenStateFactory } from '@/ui/screenStates/ScreenStateFactory';

export function PillarPerformanceScreen() {
  const params = useRouteParams<typeof NavigationRoutes.PERFECT_STORE_PILLAR_PERFORMANCE>();
  const screenState = usePillarPerformanceScreenState(params);
  return (
    <ScreenStateFactory
      screenState={screenState}
      stateDataHandler={(data) => (
        <PillarPerformanceContent
          pillars={data.pillars}
          pillar={data.selectedPillar}
          lastUpdateAt={new Date()}
          showDailyScore={data.forceDaily}
          onShowDailyScorePress={data.setForceDaily}
          onTabPress={data.setTabIndex}
          gestureHandler={data.gestureHandler}
          consolidationDates={data.consolidationDates}
          consolidationDateIndex={data.dateIndex}
          onConsolidationDateSelect={data.setDateIndex}
          isOldScore={params.isOldScore}
        />
      )}
    />
  );
}
