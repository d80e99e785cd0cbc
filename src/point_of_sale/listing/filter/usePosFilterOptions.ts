import { useContext, useEffect } from 'react';
import { fillFilterForm } from '@/point_of_sale/listing/filter/fillFilterForm';
import { focusFilterOptions } from '@/point_of_sale/listing/filter/focusFilterOptions';
import { POSListingFilterContext } from '@/point_of_sale/listing/filter/POSListingFilterContext';
import { usePosListingParams } from '@/point_of_sale/listing/usePosListingParams';
import { getAllPosDetailsFilters } from '@/services/sync/pos/getAllPosDetailsFilters';
import type { PosFilterOptions } from '@/services/sync/pos/PosFilterOptions';
import { useLatest } from '@/ui/hooks/useLatest';

/** Loads the options and focuses those that the user had chosen before. */
export function usePosFilterOptions(): void {
  const filter = useContext(POSListingFilterContext);
  const filters = usePosListingParams();

  const show = useLatest((options: PosFilterOptions) => {
    filter.setPosFilters(options);
    // If the form has lists already, the user pressed "Clear" while the options were loading.
    const chosen = filter.getValues().type ? {} : (filters ?? {});
    fillFilterForm(filter, focusFilterOptions(options, chosen));
  });
  useEffect(() => {
    void getAllPosDetailsFilters().then((options) => options && show.current(options));
  }, [show]);
}
