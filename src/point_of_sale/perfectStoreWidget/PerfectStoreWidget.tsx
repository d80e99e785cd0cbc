import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import {
  PerfectStoreWidgetContent,
  type PerfectStoreWidgetHandle,
} from '@/point_of_sale/perfectStoreWidget/PerfectStoreWidgetContent';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { useRefetchOnFocus } from '@/ui/hooks/useRefetchOnFocus';

/** The panel with the shop's Perfect Store scores on its home screen. */
export function PerfectStoreWidget({ posId }: { posId: number }) {
  const navigation = useNavigation();
  const content = useRef<PerfectStoreWidgetHandle>(null);
  useRefetchOnFocus(() => void content.current?.refetch());

  return (
    <PerfectStoreWidgetContent
      ref={content}
      posId={posId}
      onNavigateToStrategyDetails={(employeeId, strategyId) =>
        navigation.navigate(NavigationRoutes.PERFECT_STORE_NAVIGATOR, {
          screen: NavigationRoutes.PERFECT_STORE_STRATEGY_DETAIL,
          params: { posId, employeeId, strategyId },
        })
      }
      onNavigateToStrategyList={() =>
        navigation.navigate(NavigationRoutes.PERFECT_STORE_NAVIGATOR, {
          screen: NavigationRoutes.PERFECT_STORE_STRATEGY_LIST,
          params: { posId },
        })
      }
    />
  );
}
