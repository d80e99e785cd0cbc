import type { ComponentProps } from 'react';
import type { StrategyDetails } from '@/perfect_store/strategyDetails/data/StrategyDetails';
import { LastScoreTab } from '@/perfect_store/strategyDetails/LastScoreTab';
import { StrategyDetailsPage } from '@/perfect_store/strategyDetails/StrategyDetailsPage';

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
