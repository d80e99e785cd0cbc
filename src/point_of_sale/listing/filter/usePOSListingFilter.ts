import { useCallback, useContext } from 'react';
import { fillFilterForm } from '@/point_of_sale/listing/filter/fillFilterForm';
import { clearFocusedFilter } from '@/point_of_sale/listing/filter/focusFilterOptions';
import { getMarkedTabs } from '@/point_of_sale/listing/filter/getMarkedTabs';
import { getPosListingParams } from '@/point_of_sale/listing/filter/getPosListingParams';
import { POSListingFilterContext } from '@/point_of_sale/listing/filter/POSListingFilterContext';
import { usePosListingParams } from '@/point_of_sale/listing/usePosListingParams';

/** The filter screen's state, and what the user can do there. */
export function usePOSListingFilter() {
  const filter = useContext(POSListingFilterContext);
  const filters = usePosListingParams();

  const onClear = useCallback(() => {
    filter.setValue('order', '');
    fillFilterForm(filter, clearFocusedFilter(filter.posFilters));
  }, [filter]);

  const onSubmit = () => getPosListingParams(filter.getValues(), filters);

  const onChangeTab = (key: string) => {
    filter.setActiveTab(key);
    filter.setTabs(getMarkedTabs(filter.getValues()));
  };

  return { ...filter, filters, onClear, onSubmit, onChangeTab };
}
