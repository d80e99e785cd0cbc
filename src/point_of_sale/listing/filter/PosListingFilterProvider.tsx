import { type PropsWithChildren, useMemo, useState } from 'react';
import { useForm } from 'react-hook-form';
import type { PosFilterForm } from '@/point_of_sale/listing/filter/posFilterFields';
import {
  initialState,
  POSListingFilterContext,
} from '@/point_of_sale/listing/filter/POSListingFilterContext';
import { usePosListingParams } from '@/point_of_sale/listing/usePosListingParams';

export function PosListingFilterProvider({ children }: PropsWithChildren) {
  const order = usePosListingParams()?.orderBy ?? '';
  const { control, getValues, setValue } = useForm<PosFilterForm>({ defaultValues: { order } });
  const [tabs, setTabs] = useState(initialState.tabs);
  const [activeTab, setActiveTab] = useState(initialState.activeTab);
  const [posFilters, setPosFilters] = useState(initialState.posFilters);

  const filter = useMemo(
    () => ({
      tabs,
      control,
      activeTab,
      posFilters,
      setTabs,
      setValue,
      getValues,
      setActiveTab,
      setPosFilters,
    }),
    [tabs, control, activeTab, posFilters, setValue, getValues],
  );
  return <POSListingFilterContext value={filter}>{children}</POSListingFilterContext>;
}
