import { useState } from 'react';
import { useQorla } from '@/perfect_store/state/useQorla';
import { useFavoritePosIds } from '@/point_of_sale/favorites/useFavoritePosIds';
import { useStoreHubApi } from '@/point_of_sale/storeHub/api/useStoreHubApi';
import { MainStoresTabs, TeamFilterCriteria } from '@/point_of_sale/storeHub/storeHubEnums';
import { useStoreHubParams } from '@/point_of_sale/storeHub/useStoreHubParams';
import { useAccessInfo } from '@/services/useAccessInfo';
import { useNativeFocusEffect } from '@/services/useNativeFocusEffect';
import { useReachability } from '@/ui/hooks/useReachability';
import { useRefetchOnFocus } from '@/ui/hooks/useRefetchOnFocus';

/** The manager's choices on the home screen and the scores that belong to them. */
export function useStoreHubState() {
  const { teamFilterCriteria, regionals = [] } = useStoreHubParams();
  const access = useAccessInfo();
  const favorites = useFavoritePosIds();
  const [refreshing, setRefreshing] = useState(false);
  const [selectedStrategyIndex, setStrategyIndex] = useState(0);
  const [selectedPeriodIndex, setSelectedPeriodIndex] = useState(0);
  const [mainStoresTab, setMainStoresTab] = useState<MainStoresTabs>(MainStoresTabs.RANKING);
  const [filterByBest, setFilterByBest] = useState(true);
  const [isModalOpen, setIsModalOpen] = useState(false);

  const api = useStoreHubApi({
    selectedStrategyIndex,
    selectedPeriodIndex,
    filterByBest,
    projectId: access.accessInfo?.environmentId,
    employeeId: access.accessInfo?.employeeId,
    favoritePosIds: favorites.favoritePosIds,
    regionalIds: regionals,
    filterByMyTeam: teamFilterCriteria === TeamFilterCriteria.MY_TEAM,
  });

  const setSelectedStrategyIndex = (index: number) => {
    if (index === selectedStrategyIndex) return;
    setStrategyIndex(index);
    setSelectedPeriodIndex(0);
  };

  // After a reload the lists can be shorter, so that the chosen strategy or period is gone.
  const { data } = api.state;
  const periods = data?.strategies[selectedStrategyIndex]?.periods.map(({ period }) => period);
  if (data && !periods) setSelectedStrategyIndex(0);
  else if (periods && selectedPeriodIndex > 0 && selectedPeriodIndex >= periods.length) {
    setSelectedPeriodIndex(0);
  }

  // After each load, the ranking's tab is shown first again.
  const isLoading = access.loading || api.isLoading;
  const [wasLoading, setWasLoading] = useState(isLoading);
  if (isLoading !== wasLoading) {
    setWasLoading(isLoading);
    if (!isLoading) setMainStoresTab(MainStoresTabs.RANKING);
  }

  // Favourites are marked on other screens, which belong to the host on Android.
  useRefetchOnFocus(favorites.refetch);
  useNativeFocusEffect(favorites.refetch);

  return {
    isNetworkConnected: useReachability(),
    hasQorlaFeatureEnabled: useQorla(),
    name: access.accessInfo?.name ?? '',
    teamFilterCriteria,
    regionals,
    refreshing,
    selectedStrategyIndex,
    selectedPeriodIndex,
    mainStoresTab,
    filterByBest,
    isModalOpen,
    apiState: api.state,
    scoresState: api.scoresState,
    favoritesState: api.favoritesState,
    periods: periods ?? [],
    setSelectedStrategyIndex,
    setMainStoresTab,
    setFilterByBest,
    openModal: () => setIsModalOpen(true),
    closeModal: () => setIsModalOpen(false),
    /** Chooses a period and closes the sheet. Pressing the chosen period leaves it open. */
    onSelectPeriodIndex: (index: number) => {
      if (!periods || index >= periods.length || index === selectedPeriodIndex) return;
      setSelectedPeriodIndex(index);
      setIsModalOpen(false);
    },
    refresh: async () => {
      setRefreshing(true);
      favorites.refetch();
      await Promise.all([access.refresh(), api.refresh()]);
      setRefreshing(false);
    },
  };
}
