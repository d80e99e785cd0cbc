import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import { PerfectStoreMixPanelEvents } from '@/perfect_store/state/PerfectStoreMixPanelEvents';
import type { StrategyListItem } from '@/perfect_store/strategies/StrategyListItem';
import { getStrategyKeys } from '@/perfect_store/strategyList/getStrategyKeys';
import { useStrategyListState } from '@/perfect_store/strategyList/useStrategyListState';
import { useQorla } from '@/perfect_store/state/useQorla';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { trackEvent } from '@/services/trackEvent';
import { useAnalytics } from '@/ui/hooks/useAnalytics';
import { useBackToNativeBackHandler } from '@/ui/hooks/useBackToNativeBackHandler';
import { useReachability } from '@/ui/hooks/useReachability';
import { useRefetchOnFocus } from '@/ui/hooks/useRefetchOnFocus';

export function useStrategyListScreen(posId: number) {
  const navigation = useNavigation();
  const { result, refetch, refresh } = useStrategyListState(posId);
  const connected = String(useReachability());
  const qorla = String(useQorla());

  useBackToNativeBackHandler({ useRnStackFirst: true });
  useRefetchOnFocus(refetch);
  useAnalytics(PerfectStoreMixPanelEvents.DISPLAY_STRATEGY_LIST, {
    action: 'Exibiu a tela de Lista de Estratégias',
    posId: String(posId),
    connected,
    qorla,
  });

  const openStrategy = ({ id, title, employeeId, consolidationEnabled }: StrategyListItem) => {
    trackEvent(PerfectStoreMixPanelEvents.PRESS_STRATEGY_CARD, {
      action: 'Pressionou card de estratégia',
      strategyId: String(id),
      strategyName: title,
      qorla,
      consolidated: String(consolidationEnabled),
    });
    navigation.navigate(NavigationRoutes.PERFECT_STORE_STRATEGY_DETAIL, {
      posId,
      employeeId,
      strategyId: id,
    });
  };

  return {
    result,
    keys: useMemo(() => getStrategyKeys(result.data ?? []), [result]),
    openStrategy,
    refresh: () => {
      trackEvent(PerfectStoreMixPanelEvents.REFRESH_STRATEGY_LIST, {
        action: 'Atualizou lista de estratégias',
        connected,
      });
      refresh();
    },
  };
}
