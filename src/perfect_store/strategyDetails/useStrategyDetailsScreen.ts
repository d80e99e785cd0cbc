import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { PerfectStoreMixPanelEvents } from '@/perfect_store/state/PerfectStoreMixPanelEvents';
import { useStrategyDetails } from '@/perfect_store/strategyDetails/data/useStrategyDetails';
import { useQorla } from '@/perfect_store/state/useQorla';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import type { RouteParams } from '@/services/navigation/RouteParams';
import { useRouteParams } from '@/services/navigation/useRouteParams';
import { trackEvent } from '@/services/trackEvent';
import { useAnalytics } from '@/ui/hooks/useAnalytics';
import { useBackToNativeBackHandler } from '@/ui/hooks/useBackToNativeBackHandler';
import { useReachability } from '@/ui/hooks/useReachability';
import { useRefetchOnFocus } from '@/ui/hooks/useRefetchOnFocus';

type ScoreHistoryParams = RouteParams[typeof NavigationRoutes.PERFECT_STORE_SCORE_HISTORY];
type PillarPerformanceParams =
  RouteParams[typeof NavigationRoutes.PERFECT_STORE_PILLAR_PERFORMANCE];

export function useStrategyDetailsScreen() {
  const navigation = useNavigation();
  const { posId, employeeId, strategyId } =
    useRouteParams<typeof NavigationRoutes.PERFECT_STORE_STRATEGY_DETAIL>();
  const { state, refetch, refresh } = useStrategyDetails(posId, employeeId, strategyId);
  const [lastUpdateAt, setLastUpdateAt] = useState(() => new Date());
  const isReachable = useReachability();
  const qorla = String(useQorla());

  useBackToNativeBackHandler({ useRnStackFirst: true });
  useRefetchOnFocus(() => {
    refetch();
    setLastUpdateAt(new Date());
  });
  useAnalytics(PerfectStoreMixPanelEvents.DISPLAY_STRATEGY, {
    action: 'Exibiu a tela de Detalhes da Estratégia',
    strategyId: String(strategyId),
    connected: String(isReachable),
    qorla,
  });

  const pressProperties = {
    strategyId: String(strategyId),
    qorla,
    consolidated: String(state.data?.strategyInfo.consolidationEnabled),
  };

  return {
    posId,
    state,
    refresh,
    lastUpdateAt,
    isOffline: isReachable === false,
    openPillarPerformance: (params: PillarPerformanceParams) => {
      trackEvent(PerfectStoreMixPanelEvents.PRESS_STRATEGY_PILLAR, {
        ...pressProperties,
        action: 'Pressionou um pillar em Detalhes de Estratégia',
        pillarId: String(params.pillarId),
      });
      navigation.navigate(NavigationRoutes.PERFECT_STORE_PILLAR_PERFORMANCE, params);
    },
    openScoreHistory: (params: ScoreHistoryParams) => {
      trackEvent(PerfectStoreMixPanelEvents.PRESS_STRATEGY_HISTORY, {
        ...pressProperties,
        action: "Pressionou o botão de 'Histórico de Pontuação' em Detalhes de Estratégia",
      });
      navigation.navigate(NavigationRoutes.PERFECT_STORE_SCORE_HISTORY, params);
    },
  };
}
