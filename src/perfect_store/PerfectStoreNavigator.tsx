import { Resources } from '@/i18n/Resources';
import { PerfectStoreMixPanelEvents } from '@/perfect_store/PerfectStoreMixPanelEvents';
import { useQorla } from '@/perfect_store/state/useQorla';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import type { Opening } from '@/services/navigation/Opening';
import { trackEvent } from '@/services/trackEvent';
import { FeatureStack, type FeatureScreen } from '@/ui/navigation/FeatureStack';
import { PlaceholderScreen } from '@/ui/PlaceholderScreen';

const screens: FeatureScreen[] = [
  {
    route: NavigationRoutes.PERFECT_STORE_STRATEGY_LIST,
    component: PlaceholderScreen,
    title: Resources.PERFECT_STORE_STRATEGY_LIST_SCREEN_TITLE,
  },
  {
    route: NavigationRoutes.PERFECT_STORE_STRATEGY_DETAIL,
    component: PlaceholderScreen,
    title: Resources.PERFECT_STORE_STRATEGY_DETAIL_SCREEN_TITLE,
  },
  {
    route: NavigationRoutes.PERFECT_STORE_SCORE_HISTORY,
    component: PlaceholderScreen,
    title: Resources.PERFECT_STORE_SCORE_HISTORY_SCREEN_TITLE,
  },
  {
    route: NavigationRoutes.PERFECT_STORE_PILLAR_PERFORMANCE,
    component: PlaceholderScreen,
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
