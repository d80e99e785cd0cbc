import { useNavigation } from '@react-navigation/native';
import { PerfectStoreMixPanelEvents } from '@/perfect_store/state/PerfectStoreMixPanelEvents';
import { useScoreHistoryApi } from '@/perfect_store/scoreHistory/useScoreHistoryApi';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { useRouteParams } from '@/services/navigation/useRouteParams';
import { trackEvent } from '@/services/trackEvent';
import { useAnalytics } from '@/ui/hooks/useAnalytics';
import { useReachability } from '@/ui/hooks/useReachability';
import { useRefetchOnFocus } from '@/ui/hooks/useRefetchOnFocus';

export function useScoreHistoryScreen() {
  const navigation = useNavigation();
  const { posId, strategyId, employeeId, isConsolidated } =
    useRouteParams<typeof NavigationRoutes.PERFECT_STORE_SCORE_HISTORY>();
  const { result, refetch, refresh } = useScoreHistoryApi({ posId, strategyId, employeeId });
  const strategy = { strategyId: String(strategyId), consolidated: String(isConsolidated) };

  useRefetchOnFocus(refetch);
  useAnalytics(PerfectStoreMixPanelEvents.DISPLAY_HISTORY, {
    action: 'Exibiu a tela de Histórico de Pontuação',
    ...strategy,
    connected: String(useReachability()),
  });

  const openScore = (date: string, isOldScore: boolean) => {
    trackEvent(PerfectStoreMixPanelEvents.PRESS_HISTORY_DATE, {
      action: 'Pressionou uma data em Histórico de Pontuação',
      date,
      lastDate: String(!isOldScore),
      ...strategy,
    });
    navigation.navigate(NavigationRoutes.PERFECT_STORE_PILLAR_PERFORMANCE, {
      posId,
      strategyId,
      employeeId,
      date,
      isOldScore,
      isConsolidated,
    });
  };

  return { result, refresh, openScore };
}
