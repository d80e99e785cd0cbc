import { createContext } from 'react';
import type { Control, UseFormSetValue } from 'react-hook-form';
import type { PosFilterForm } from '@/point_of_sale/listing/filter/posFilterFields';
import { POS_LISTING_TABS, tabKeys } from '@/point_of_sale/listing/filter/tabs';
import { createEmptyPosFilters, type PosFilterOptions } from '@/services/sync/pos/PosFilterOptions';
import type { TabEntry } from '@/ui/components/Tab/TabEntry';

interface PosListingFilterState {
  /** The tabs with their marks, which are updated when the user changes the tab. */
  tabs: TabEntry[];
  activeTab: string;
  /** The filter options that the stored points of sale offer; empty until they are loaded. */
  posFilters: PosFilterOptions;
}

export interface PosListingFilter extends PosListingFilterState {
  control?: Control<PosFilterForm>;
  setTabs: (tabs: TabEntry[]) => void;
  setValue: UseFormSetValue<PosFilterForm>;
  getValues: () => PosFilterForm;
  setActiveTab: (key: string) => void;
  setPosFilters: (options: PosFilterOptions) => void;
}

export const initialState: PosListingFilterState = {
  tabs: POS_LISTING_TABS,
  activeTab: tabKeys.BASIC,
  posFilters: createEmptyPosFilters(),
};

export const POSListingFilterContext = createContext<PosListingFilter>({
  ...initialState,
  setTabs: () => {},
  setValue: () => {},
  getValues: () => initialState.posFilters,
  setActiveTab: () => {},
  setPosFilters: () => {},
});
