import type { ComponentProps } from 'react';
import { LastScoreTab } from '@/perfect_store/screens/strategyDetails/LastScoreTab';
import { StrategyDetailsPage } from '@/perfect_store/screens/strategyDetails/StrategyDetailsPage';
import type { StrategyDetails } from '@/perfect_store/state/strategyDetails/StrategyDetails';

export interface DailyStrategyDetailsProps
  extends
    Pick<StrategyDetails, 'strategyInfo' | 'lastScoreInfo'>,
    Pick<ComponentProps<typeof StrategyDetailsPage>, 'lastUpdateAt' | 'refreshControl'> {
  onNavigateToScoreHistory: () => void;
  onNavigateToDailyPillarPerformance: (pillarId: number) => void;
}

export const DailyStrategyDetails = ({
  strategyInfo,
  lastScoreInfo,
  onNavigateToScoreHistory,
  onNavigateToDailyPillarPerformance,
  ...page
}: DailyStrategyDetailsProps) => (
  <StrategyDetailsPage {...page} posName={strategyInfo.posName}>
    <LastScoreTab
      strategyInfo={strategyInfo}
      lastScoreInfo={lastScoreInfo}
      onNavigateToScoreHistory={onNavigateToScoreHistory}
      onNavigateToPillarPerformance={onNavigateToDailyPillarPerformance}
    />
  </StrategyDetailsPage>
);
