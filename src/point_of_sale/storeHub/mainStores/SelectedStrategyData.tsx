import { View } from 'react-native';
import type { StoreHubData } from '@/point_of_sale/storeHub/api/useStoreHubApi';
import { MainStoresSection } from '@/point_of_sale/storeHub/mainStores/MainStoresSection';
import { sendStoreHubAnalyticsEvent } from '@/point_of_sale/storeHub/sendStoreHubAnalyticsEvent';
import { StoreHubAnalyticsEvent } from '@/point_of_sale/storeHub/StoreHubAnalyticsEvent';
import { MainStoresTabs } from '@/point_of_sale/storeHub/storeHubEnums';
import { ScoreRangesTable } from '@/point_of_sale/storeHub/strategy/ScoreRangesTable';
import { StrategyItemCard } from '@/point_of_sale/storeHub/strategy/StrategyItemCard';
import { useDisplayEvent } from '@/point_of_sale/storeHub/useDisplayEvent';
import { VGap } from '@/ui/components/VGap';
import type { ScreenStates } from '@/ui/screenStates/ScreenStates';

interface SelectedStrategyDataProps extends Pick<
  StoreHubData,
  'selectedSpecificPeriodStrategy' | 'scoreRangeReport' | 'posRanking' | 'favoritePos'
> {
  favoritesState?: ScreenStates;
  mainStoresTab: MainStoresTabs;
  filterByBest: boolean;
  setMainStoresTab: (tab: MainStoresTabs) => void;
  setFilterByBest: (filterByBest: boolean) => void;
  navigateToPointOfSaleListing: () => void;
  hasQorlaFeatureEnabled?: boolean;
}

/** The chosen strategy's scores in the chosen period. */
export function SelectedStrategyData({
  selectedSpecificPeriodStrategy,
  scoreRangeReport,
  posRanking,
  favoritePos,
  favoritesState,
  mainStoresTab,
  filterByBest,
  setMainStoresTab,
  setFilterByBest,
  navigateToPointOfSaleListing,
  hasQorlaFeatureEnabled = false,
}: SelectedStrategyDataProps) {
  useDisplayEvent(StoreHubAnalyticsEvent.DISPLAYED_SUCCESS_VIEW, hasQorlaFeatureEnabled);

  const changeTab = (key: string) => {
    const isRanking = key === MainStoresTabs.RANKING;
    sendStoreHubAnalyticsEvent(
      isRanking
        ? StoreHubAnalyticsEvent.CLICKED_RANKING_TAB
        : StoreHubAnalyticsEvent.CLICKED_FAVORITE_TAB,
      hasQorlaFeatureEnabled,
    );
    setMainStoresTab(isRanking ? MainStoresTabs.RANKING : MainStoresTabs.FAVORITES);
  };

  return (
    <View>
      {selectedSpecificPeriodStrategy && (
        <StrategyItemCard strategy={selectedSpecificPeriodStrategy} />
      )}
      {scoreRangeReport && <ScoreRangesTable report={scoreRangeReport} />}
      <VGap medium />
      {(posRanking ?? favoritePos) && (
        <MainStoresSection
          activeTab={mainStoresTab}
          stores={posRanking}
          favoriteStores={favoritePos}
          favoriteStoresState={favoritesState}
          filterByBest={filterByBest}
          onTabChange={changeTab}
          onFilterByBestPress={() => setFilterByBest(true)}
          onFilterByWorstPress={() => setFilterByBest(false)}
          onAddPOSPress={navigateToPointOfSaleListing}
        />
      )}
    </View>
  );
}
