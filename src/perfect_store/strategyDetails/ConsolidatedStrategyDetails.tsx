import { useState } from 'react';
import { PerfectStoreMixPanelEvents } from '@/perfect_store/state/PerfectStoreMixPanelEvents';
import { ConsolidatedScoreTab } from '@/perfect_store/strategyDetails/ConsolidatedScoreTab';
import type { DailyStrategyDetailsProps } from '@/perfect_store/strategyDetails/DailyStrategyDetails';
import type { StrategyDetails } from '@/perfect_store/strategyDetails/data/StrategyDetails';
import { LastScoreTab } from '@/perfect_store/strategyDetails/LastScoreTab';
import { StrategyDetailsPage } from '@/perfect_store/strategyDetails/StrategyDetailsPage';
import { StrategyDetailsTabs } from '@/perfect_store/strategyDetails/StrategyDetailsTabs';
import { StrategyDetailsTabOption } from '@/perfect_store/strategyDetails/strategyOptionTabs';
import { trackEvent } from '@/services/trackEvent';

interface ConsolidatedStrategyDetailsProps extends DailyStrategyDetailsProps {
  consolidatedScoreInfo: NonNullable<StrategyDetails['consolidatedScoreInfo']>;
  onNavigateToConsolidatedPillarPerformance: (pillarId: number) => void;
}

export function ConsolidatedStrategyDetails({
  strategyInfo,
  lastScoreInfo,
  consolidatedScoreInfo,
  onNavigateToScoreHistory,
  onNavigateToDailyPillarPerformance,
  onNavigateToConsolidatedPillarPerformance,
  ...page
}: ConsolidatedStrategyDetailsProps) {
  const [tab, setTab] = useState<StrategyDetailsTabOption>(
    StrategyDetailsTabOption.CONSOLIDATED_SCORE,
  );

  const changeTab = (pressed: StrategyDetailsTabOption) => {
    const isConsolidated = pressed === StrategyDetailsTabOption.CONSOLIDATED_SCORE;
    trackEvent(PerfectStoreMixPanelEvents.PRESS_STRATEGY_TAB, {
      action: 'Pressionou uma das abas de Detalhes da Estratégia',
      tab: isConsolidated ? 'consolidated' : 'last_score',
      strategyId: String(strategyInfo.strategyId),
      strategyName: strategyInfo.title,
    });
    setTab(pressed);
  };

  return (
    <StrategyDetailsPage {...page} posName={strategyInfo.posName}>
      <StrategyDetailsTabs onChange={changeTab} />
      {tab === StrategyDetailsTabOption.CONSOLIDATED_SCORE ? (
        <ConsolidatedScoreTab
          strategyInfo={strategyInfo}
          consolidatedScoreInfo={consolidatedScoreInfo}
          onNavigateToPillarPerformance={onNavigateToConsolidatedPillarPerformance}
        />
      ) : (
        <LastScoreTab
          strategyInfo={strategyInfo}
          lastScoreInfo={lastScoreInfo}
          employeeName={strategyInfo.employeeName}
          onNavigateToPillarPerformance={onNavigateToDailyPillarPerformance}
          onNavigateToScoreHistory={onNavigateToScoreHistory}
        />
      )}
    </StrategyDetailsPage>
  );
}
