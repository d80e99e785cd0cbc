import { useRoute, type RouteProp } from '@react-navigation/native';
import { PillarPerformanceContent } from '@/perfect_store/screens/pillarPerformance/PillarPerformanceContent';
import { usePillarPerformanceScreenState } from '@/perfect_store/screens/pillarPerformance/usePillarPerformanceScreenState';
import type { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import type { RouteParams } from '@/services/navigation/RouteParams';
import { ScreenStateFactory } from '@/ui/screenStates/ScreenStateFactory';

type Route = RouteProp<
  Pick<RouteParams, keyof RouteParams>,
  typeof NavigationRoutes.PERFECT_STORE_PILLAR_PERFORMANCE
>;

export function PillarPerformanceScreen() {
  const { params } = useRoute<Route>();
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
