import { useDeferredValue, useMemo, useState } from 'react';
import { SelloutLogEvents } from '@/point_of_sale/home/analytics/SelloutLogEvents';
import { useTriggerAnalytics } from '@/point_of_sale/selloutWidget/useTriggerAnalytics';
import {
  useMixProductsConfig,
  useMixProductsOverview,
  usePosSurveyAlerts,
} from '@/sellout/api/selloutQueries';
import type { MixProduct } from '@/sellout/api/selloutRecords';
import { groupProducts, type GroupBy } from '@/sellout/groupBy/groupProducts';
import { searchProducts } from '@/sellout/screens/searchProducts';
import { useSelloutPosId } from '@/sellout/useSelloutPosId';
import { ScreenStates } from '@/ui/screenStates/ScreenStates';

const NO_PRODUCTS: MixProduct[] = [];

export function useProductsScreen() {
  const { trackEvent } = useTriggerAnalytics();
  const [sortModalIsVisible, setSortModalIsVisible] = useState(false);
  const [showGlossary, setShowGlossary] = useState(false);
  const [searchValue, setSearchValue] = useState('');
  const [selectedFilter, setSelectedFilter] = useState<GroupBy>();

  const posId = useSelloutPosId();
  const overview = useMixProductsOverview({ posId });
  const configuration = useMixProductsConfig({ posId });
  const alerts = usePosSurveyAlerts({ posId });
  const config = configuration.state.data;
  const products = overview.state.data ?? NO_PRODUCTS;

  // A typed letter shows at once; the products follow when there is time to draw them.
  const appliedSearch = useDeferredValue(searchValue);
  const groupedData = useMemo(
    () =>
      groupProducts({
        groupBy: selectedFilter,
        products: searchProducts(products, appliedSearch),
        config,
      }),
    [selectedFilter, products, appliedSearch, config],
  );

  const isNowhere = posId === null;
  const isOverviewLoading = overview.state.state === ScreenStates.LOADING;
  return {
    sortModalIsVisible,
    showGlossary,
    searchValue,
    appliedSearch,
    selectedFilter,
    groupedData,
    config,
    isLoading: !isNowhere && (isOverviewLoading || configuration.isLoading || alerts.isLoading),
    hasFailed: !isNowhere && overview.hasFailed,
    isEmpty: isNowhere || overview.state.state === ScreenStates.EMPTY,
    loadAgain: () => [overview, configuration, alerts].forEach(({ refetch }) => void refetch()),
    setSearchValue,
    handleSelectedFilter: setSelectedFilter,
    handleChangeSortModalVisibility: () => {
      trackEvent(SelloutLogEvents.GROUP_BY, {});
      setSortModalIsVisible(!sortModalIsVisible);
    },
    handleChangeGlossary: () => {
      trackEvent(SelloutLogEvents.GLOSSARY_CLICK, {});
      setShowGlossary(!showGlossary);
    },
  };
}
