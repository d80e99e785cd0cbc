import { Resources } from '@/i18n/Resources';
import { PillarPerformanceScreen } from '@/perfect_store/pillarPerformance/PillarPerformanceScreen';
import { ScoreHistoryScreen } from '@/perfect_store/scoreHistory/ScoreHistoryScreen';
import { PerfectStoreMixPanelEvents } from '@/perfect_store/state/PerfectStoreMixPanelEvents';
import { useQorla } from '@/perfect_store/state/useQorla';
import { StrategyDetailsScreen } from '@/perfect_store/strategyDetails/StrategyDetailsScreen';
import { StrategyListScreen } from '@/perfect_store/strategyList/StrategyListScreen';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import type { Opening } from '@/services/navigation/Opening';
import { trackEvent } from '@/services/trackEvent';
import { FeatureStack, type FeatureScreen } from '@/ui/navigation/FeatureStack';

interface StrategyParams {
  posId: number;
  strategyId: number;
  employeeId: number;
}

declare module '@/services/navigation/RouteParams' {
  interface RouteParams {
    [NavigationRoutes.PERFECT_STORE_STRATEGY_LIST]: { posId: number } | undefined;
    [NavigationRoutes.PERFECT_STORE_STRATEGY_DETAIL]: StrategyParams;
    [NavigationRoutes.PERFECT_STORE_SCORE_HISTORY]: StrategyParams & { isConsolidated?: boolean };
    [NavigationRoutes.PERFECT_STORE_PILLAR_PERFORMANCE]: StrategyParams & {
      /** The score's date, unchanged from the score engine. */
      date: string;
      /** The pillar to show first. */
      pillarId?: number;
      /** Whether the score is a consolidation; undefined if the score history doesn't know. */
      isConsolidated?: boolean;
      /** Whether the date was chosen in the score history and isn't the latest. */
      isOldScore?: boolean;
    };
  }
}

const screens: FeatureScreen[] = [
  {
    route: NavigationRoutes.PERFECT_STORE_STRATEGY_LIST,
    getComponent: () => StrategyListScreen,
    title: Resources.PERFECT_STORE_STRATEGY_LIST_SCREEN_TITLE,
  },
  {
    route: NavigationRoutes.PERFECT_STORE_STRATEGY_DETAIL,
    getComponent: () => StrategyDetailsScreen,
    title: Resources.PERFECT_STORE_STRATEGY_DETAIL_SCREEN_TITLE,
  },
  {
    route: NavigationRoutes.PERFECT_STORE_SCORE_HISTORY,
    getComponent: () => ScoreHistoryScreen,
    title: Resources.PERFECT_STORE_SCORE_HISTORY_SCREEN_TITLE,
  },
  {
    route: NavigationRoutes.PERFECT_STORE_PILLAR_PERFORMANCE,
    getComponent: () => PillarPerformanceScreen,
    title: Resources.PERFECT_STORE_PILLAR_PERFORMANCE_SCREEN_TITLE,
  },
];

export function PerfectStoreNavigator({ initialRoute, initialParams }: Opening) {
  const isQorla = useQorla();

  const trackBack = () =>
    trackEvent(PerfectStoreMixPanelEvents.PRESS_BACK_BUTTON, {
      action: 'Pressionou o botão de voltar no fluxo de Loja Perfeita',
      qorla: String(isQorla ?? false),
    });

  return (
    <FeatureStack
      screens={screens}
      initialRoute={initialRoute}
      initialParams={initialParams}
      onBack={trackBack}
    />
  );
}
