import { useImperativeHandle, type Ref } from 'react';
import { View } from 'react-native';
import { PerfectStoreMixPanelEvents } from '@/perfect_store/state/PerfectStoreMixPanelEvents';
import { useNotPerfectStrategiesAnalytics } from '@/perfect_store/strategyList/useNotPerfectStrategiesAnalytics';
import { useStrategyList } from '@/perfect_store/strategyList/useStrategyList';
import { useQorla } from '@/perfect_store/state/useQorla';
import { PerfectStoreWidgetHeader } from '@/point_of_sale/perfectStoreWidget/PerfectStoreWidgetHeader';
import { PerfectStoreWidgetStrategies } from '@/point_of_sale/perfectStoreWidget/PerfectStoreWidgetStrategies';
import { Color } from '@/ui/theme/Color';
import { useAnalytics } from '@/ui/hooks/useAnalytics';
import { useReachability } from '@/ui/hooks/useReachability';

export interface PerfectStoreWidgetHandle {
  refetch: () => Promise<void>;
}

interface PerfectStoreWidgetContentProps {
  ref?: Ref<PerfectStoreWidgetHandle>;
  posId: number;
  /** Whether the widget fills a screen of the host instead of being a panel of the shop's home. */
  isInsideNativeScreen?: boolean;
  onNavigateToStrategyDetails: (employeeId: number, strategyId: number) => void;
  onNavigateToStrategyList: () => void;
}

/** A shop's scores. The host shows this without a navigator, so its owner does the navigation. */
export function PerfectStoreWidgetContent({
  ref,
  posId,
  isInsideNativeScreen = false,
  onNavigateToStrategyDetails,
  onNavigateToStrategyList,
}: PerfectStoreWidgetContentProps) {
  const { result, refresh, refetch } = useStrategyList(posId);
  const qorla = String(useQorla());
  const connected = String(useReachability());

  useImperativeHandle(ref, () => ({ refetch: async () => void (await refetch()) }), [refetch]);
  useNotPerfectStrategiesAnalytics(result);
  useAnalytics(PerfectStoreMixPanelEvents.DISPLAY_WIDGET, {
    action: 'Exibiu o widget de Loja Perfeita',
    posId: String(posId),
    qorla,
    connected,
  });

  return (
    <View style={isInsideNativeScreen && { flex: 1, backgroundColor: Color.BLACK_50 }}>
      <PerfectStoreWidgetHeader
        posId={posId}
        isInsideNativeScreen={isInsideNativeScreen}
        onRefresh={refresh}
        onNavigateToStrategyList={onNavigateToStrategyList}
      />
      <PerfectStoreWidgetStrategies
        strategiesList={result}
        isInsideNativeScreen={isInsideNativeScreen}
        onCardClick={onNavigateToStrategyDetails}
      />
    </View>
  );
}
