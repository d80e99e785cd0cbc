import type { ComponentProps } from 'react';
import type { ScrollView } from 'react-native';
import { ConsolidatedStrategyDetails } from '@/perfect_store/strategyDetails/ConsolidatedStrategyDetails';
import { DailyStrategyDetails } from '@/perfect_store/strategyDetails/DailyStrategyDetails';
import type { StrategyDetails } from '@/perfect_store/strategyDetails/data/StrategyDetails';
import type { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import type { RouteParams } from '@/services/navigation/RouteParams';
import { ScreenStateFactory } from '@/ui/screenStates/ScreenStateFactory';
import type { ScreenState } from '@/ui/screenStates/ScreenStates';

interface StrategyDetailsContentProps {
  posId: number;
  strategyDetailsState: ScreenState<StrategyDetails>;
  lastUpdateAt: Date;
  refreshControl: ComponentProps<typeof ScrollView>['refreshControl'];
  onNavigateToScoreHistory: (
    params: RouteParams[typeof NavigationRoutes.PERFECT_STORE_SCORE_HISTORY],
  ) => void;
  onNavigateToPillarPerformance: (
    params: RouteParams[typeof NavigationRoutes.PERFECT_STORE_PILLAR_PERFORMANCE],
  ) => void;
}

export function StrategyDetailsContent({
  posId,
  strategyDetailsState,
  lastUpdateAt,
  refreshControl,
  onNavigateToScoreHistory,
  onNavigateToPillarPerformance,
}: StrategyDetailsContentProps) {
  return (
    <ScreenStateFactory
      screenState={strategyDetailsState}
      stateDataHandler={({ strategyInfo, lastScoreInfo, consolidatedScoreInfo }) => {
        const { strategyId, employeeId } = strategyInfo;
        const strategy = { posId, strategyId, employeeId };
        // Also the consolidation is requested by the date of the last score.
        const { date } = lastScoreInfo;
        const details = {
          strategyInfo,
          lastScoreInfo,
          lastUpdateAt,
          refreshControl,
          onNavigateToScoreHistory: () => onNavigateToScoreHistory(strategy),
          onNavigateToDailyPillarPerformance: (pillarId: number) =>
            onNavigateToPillarPerformance({ ...strategy, date, pillarId, isConsolidated: false }),
        };
        if (!consolidatedScoreInfo) return <DailyStrategyDetails {...details} />;
        return (
          <ConsolidatedStrategyDetails
            {...details}
            consolidatedScoreInfo={consolidatedScoreInfo}
            onNavigateToConsolidatedPillarPerformance={(pillarId) =>
              onNavigateToPillarPerformance({ ...strategy, date, pillarId, isConsolidated: true })
            }
          />
        );
      }}
    />
  );
}
