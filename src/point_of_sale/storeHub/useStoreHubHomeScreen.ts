import { useNavigation } from '@react-navigation/native';
import type { View } from 'react-native';
import { isAndroid } from '@/platform/os';
import { sharePicture } from '@/platform/pictures/sharePicture';
import { sendStoreHubAnalyticsEvent } from '@/point_of_sale/storeHub/sendStoreHubAnalyticsEvent';
import { StoreHubAnalyticsEvent } from '@/point_of_sale/storeHub/StoreHubAnalyticsEvent';
import { useStoreHubState } from '@/point_of_sale/storeHub/useStoreHubState';
import { Logger, NativeNavigation } from '@/services/host/hostModules';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { useBackToNativeBackHandler } from '@/ui/hooks/useBackToNativeBackHandler';

/** The screen's state and actions. Each action first sends its analytics event. */
export function useStoreHubHomeScreen() {
  const navigation = useNavigation();
  const state = useStoreHubState();
  const { teamFilterCriteria, regionals } = state;

  const send = (event: StoreHubAnalyticsEvent) =>
    sendStoreHubAnalyticsEvent(event, state.hasQorlaFeatureEnabled);

  const openPosList = () => {
    if (isAndroid()) NativeNavigation.navigateToPosList();
    else {
      navigation.navigate(NavigationRoutes.POINT_OF_SALE_LISTING_NAVIGATOR, {
        screen: NavigationRoutes.POINT_OF_SALE_LISTING_HOME,
        params: {},
      });
    }
  };

  useBackToNativeBackHandler({
    callback: () => send(StoreHubAnalyticsEvent.CLICKED_BACK_BUTTON),
  });

  return {
    ...state,
    tryAgain: () => {
      send(StoreHubAnalyticsEvent.CLICKED_RETRY_BUTTON);
      void state.refresh();
    },
    share: async (view: View | null) => {
      send(StoreHubAnalyticsEvent.CLICKED_SHARE_BUTTON);
      if (!view) return;
      try {
        const isShared = await sharePicture(view);
        if (isShared) send(StoreHubAnalyticsEvent.SHARED_SCREEN_WITH_SUCCESS);
      } catch (error) {
        Logger.logDebug(`[RN] Store Hub not shared: ${error}`);
      }
    },
    goToPosList: () => {
      send(StoreHubAnalyticsEvent.CLICKED_GO_TO_POS_LIST_BUTTON);
      openPosList();
    },
    addFavorite: () => {
      send(StoreHubAnalyticsEvent.CLICKED_ADD_FAVORITE_POS_BUTTON);
      openPosList();
    },
    openFilter: () => {
      send(StoreHubAnalyticsEvent.CLICKED_FILTER_BUTTON);
      navigation.navigate(NavigationRoutes.STORE_HUB_FILTER, { teamFilterCriteria, regionals });
    },
    selectStrategy: (index: number) => {
      send(StoreHubAnalyticsEvent.SELECTED_STRATEGY);
      state.setSelectedStrategyIndex(index);
    },
    selectPeriod: (index: number) => {
      send(StoreHubAnalyticsEvent.CLICKED_SELECT_DATE);
      state.onSelectPeriodIndex(index);
    },
    selectRanking: (isBest: boolean) => {
      send(
        isBest
          ? StoreHubAnalyticsEvent.CLICKED_BEST_RAKING_BUTTON
          : StoreHubAnalyticsEvent.CLICKED_WORST_RANKING_BUTTON,
      );
      state.setFilterByBest(isBest);
    },
  };
}
