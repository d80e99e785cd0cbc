import { useEffect, useRef } from 'react';
import { ScoreStatusLabel } from '@/perfect_store/scores/standings/ScoreStatusLabel';
import { ScoreStatusTypes } from '@/perfect_store/scores/standings/ScoreStatusTypes';
import { PerfectStoreMixPanelEvents } from '@/perfect_store/state/PerfectStoreMixPanelEvents';
import type { StrategyListItem } from '@/perfect_store/strategies/StrategyListItem';
import { trackEvent } from '@/services/trackEvent';
import { type ScreenState, ScreenStates } from '@/ui/screenStates/ScreenStates';

const reportedStatuses: ReadonlyMap<string | undefined, string> = new Map([
  [ScoreStatusLabel.CRITICAL, ScoreStatusTypes.CRITICAL],
  [ScoreStatusLabel.WARNING, ScoreStatusTypes.WARNING],
]);

/** Tells the analytics once which scores of the list could be better. */
export function useNotPerfectStrategiesAnalytics(result: ScreenState<StrategyListItem[]>): void {
  const isReported = useRef(false);

  useEffect(() => {
    if (isReported.current || result.state !== ScreenStates.DATA) return;
    isReported.current = true;

    const strategies = result.data.flatMap((strategy) => {
      const status = reportedStatuses.get(strategy.score.status.label);
      if (!status) return [];
      const { consolidationEnabled, id, employeeId, posId, period } = strategy;
      return [
        {
          consolidated: consolidationEnabled,
          strategyId: id,
          employeeId,
          posId,
          date: period,
          status,
        },
      ];
    });
    if (strategies.length === 0) return;
    trackEvent(PerfectStoreMixPanelEvents.DISPLAY_NOT_PERFECT_STRATEGY_SCORE, {
      action: 'Exibiu pontuações não perfeitas na Lista de Estratégias',
      strategies,
    });
  }, [result]);
}
