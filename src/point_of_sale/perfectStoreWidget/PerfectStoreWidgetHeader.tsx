import { View } from 'react-native';
import { SeeAllButton } from '@/perfect_store/scores/SeeAllButton';
import { PerfectStoreMixPanelEvents } from '@/perfect_store/state/PerfectStoreMixPanelEvents';
import { useQorla } from '@/perfect_store/state/useQorla';
import { isStoreHubEnabled } from '@/point_of_sale/favorites/isStoreHubEnabled';
import { useFavoritePos } from '@/point_of_sale/favorites/useFavoritePos';
import { useUpdateStoreHubSignal } from '@/point_of_sale/favorites/useUpdateStoreHubSignal';
import { FavoritePosButton } from '@/point_of_sale/perfectStoreWidget/FavoritePosButton';
import { Styles } from '@/point_of_sale/perfectStoreWidget/PerfectStoreWidget.styles';
import { PerfectStoreTitle } from '@/point_of_sale/storeHub/PerfectStoreTitle';
import { LP_STRATEGY_LIST_SCREEN_ENABLED } from '@/services/flags/flags';
import { trackEvent } from '@/services/trackEvent';
import { useSignal } from '@/services/useSignal';
import { SyncButton } from '@/ui/components/buttons/SyncButton';
import { useConfig } from '@/ui/hooks/useConfig';
import { Color } from '@/ui/theme/Color';
import { useStyles } from '@/ui/theme/useStyles';

interface PerfectStoreWidgetHeaderProps {
  posId: number;
  isInsideNativeScreen?: boolean;
  onRefresh?: () => void;
  onNavigateToStrategyList?: () => void;
}

export function PerfectStoreWidgetHeader({
  posId,
  isInsideNativeScreen = false,
  onRefresh,
  onNavigateToStrategyList,
}: PerfectStoreWidgetHeaderProps) {
  const styles = useStyles(Styles);
  const { isFavorite, toggleFavorite } = useFavoritePos(String(posId));
  const hasStrategyList = useConfig(LP_STRATEGY_LIST_SCREEN_ENABLED, false);
  const hasStoreHub = useSignal(isStoreHubEnabled) === true;
  const properties = { posId: String(posId), qorla: String(useQorla()) };
  useUpdateStoreHubSignal();

  return (
    <View style={[styles.header, isInsideNativeScreen && styles.nativeHeader]}>
      <View style={styles.title}>
        <PerfectStoreTitle
          smallTitle
          titleColor={Color.BLACK_700}
          perfectStoreIconColors={{ star: Color.BLACK_700, body: Color.BLACK_700 }}
        />
      </View>
      <View style={styles.controls}>
        {hasStrategyList && (
          <SeeAllButton
            onPress={() => {
              trackEvent(PerfectStoreMixPanelEvents.PRESS_SEE_ALL, {
                action: 'Pressionou o botão para navegar para a Lista de Estratégias',
                ...properties,
              });
              onNavigateToStrategyList?.();
            }}
          />
        )}
        {hasStoreHub && (
          <FavoritePosButton
            isFavorite={isFavorite}
            onPress={() => {
              trackEvent(PerfectStoreMixPanelEvents.PRESS_FAVORITE_POS, {
                action: 'Pressionou o botão de favoritar/desfavoritar o PDV',
                favorite: String(!isFavorite),
                ...properties,
              });
              toggleFavorite();
            }}
          />
        )}
        <SyncButton
          onSync={() => {
            trackEvent(PerfectStoreMixPanelEvents.PRESS_REFRESH_WIDGET, {
              action: 'Pressionou o botão de recarregar o widget de Loja Perfeita',
              ...properties,
            });
            onRefresh?.();
          }}
        />
      </View>
    </View>
  );
}
