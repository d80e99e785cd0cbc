import type { PosListingItem } from '@/point_of_sale/listing/mapPosListingEntityToView';
import { type ScreenState, ScreenStates } from '@/ui/screenStates/ScreenStates';

interface PosList {
  /** Undefined until they have been read, null when that failed. */
  shops: PosListingItem[] | null | undefined;
  searchText: string;
  lastSync?: Date;
  isSyncing: boolean;
  isFiltered: boolean;
}

/** What the list shows. */
export function getPosListState(list: PosList): ScreenState<PosListingItem[]> {
  const { shops, searchText, lastSync, isSyncing, isFiltered } = list;
  if (shops === null) return { state: ScreenStates.ERROR };
  if (!lastSync || !shops) {
    // Without a filter the invitation to sync stays; the header shows that the sync runs.
    const isLoading = !lastSync && isSyncing && isFiltered;
    return { state: isLoading ? ScreenStates.LOADING : ScreenStates.EMPTY_NO_SYNC };
  }
  if (shops.length === 0) return { state: ScreenStates.EMPTY };

  // Phone keyboards leave a blank after a suggestion.
  const wanted = searchText.trim().toLocaleLowerCase();
  const data = wanted
    ? shops.filter(({ title }) => title.toLocaleLowerCase().includes(wanted))
    : shops;
  return data.length > 0
    ? { state: ScreenStates.DATA, data }
    : { state: ScreenStates.EMPTY_RESULT };
}
