import { useNavigation } from '@react-navigation/native';
import { useEffect, useMemo, useState } from 'react';
import { i18n } from '@/i18n/i18n';
import { Resources } from '@/i18n/Resources';
import { getReachability } from '@/platform/network/getReachability';
import { getPosListState } from '@/point_of_sale/listing/getPosListState';
import type { PosListingItem } from '@/point_of_sale/listing/mapPosListingEntityToView';
import { countPosFilters } from '@/point_of_sale/listing/queryPosListing';
import { readPosListing } from '@/point_of_sale/listing/readPosListing';
import { startPosDetailsSync } from '@/point_of_sale/listing/startPosDetailsSync';
import { usePosListingParams } from '@/point_of_sale/listing/usePosListingParams';
import { useSyncLastUpdate } from '@/point_of_sale/listing/useSyncLastUpdate';
import { SyncTypes } from '@/services/sync/pos/SyncTypes';
import { failedPosSync } from '@/services/sync/pos/failedPosSync';
import { isPosSyncRunning } from '@/services/sync/pos/isPosSyncRunning';
import { useSignal } from '@/services/useSignal';
import { useDebounce } from '@/ui/hooks/useDebounce';
import { showErrorToast, showWarningToast } from '@/ui/toasts/toasts';

/** The offline list of points of sale: its rows, filters, search and sync. */
export function usePosDetailsList() {
  const navigation = useNavigation();
  const filters = usePosListingParams();
  const syncLastUpdate = useSyncLastUpdate(SyncTypes.POINT_OF_SALE_SYNC);
  const isLoading = useSignal(isPosSyncRunning);
  const [searchText, setSearchText] = useState('');
  const [shops, setShops] = useState<PosListingItem[] | null>();

  useEffect(() => {
    if (!syncLastUpdate) return;
    const { lastUpdate, shouldReload } = syncLastUpdate;
    if (!filters && lastUpdate && !shouldReload) return;

    let isOutdated = false;
    const show = (read: PosListingItem[] | null | undefined) => {
      if (!isOutdated && read !== undefined) setShops(read);
    };
    void readPosListing(filters, show).then(show);
    return () => {
      isOutdated = true;
    };
  }, [filters, syncLastUpdate]);

  useEffect(
    () => failedPosSync.subscribe(() => void tellFailedSync(() => navigation.isFocused())),
    [navigation],
  );

  const lastSync = syncLastUpdate?.lastUpdate;
  const isFiltered = filters !== undefined;
  const posDetails = useMemo(
    () => getPosListState({ shops, searchText, lastSync, isSyncing: isLoading, isFiltered }),
    [shops, searchText, lastSync, isLoading, isFiltered],
  );

  return {
    filters,
    lastSync,
    isLoading,
    searchText,
    filterCount: filters ? countPosFilters(filters) : 0,
    syncLastUpdate,
    debouncedSearch: useDebounce(setSearchText),
    refreshSyncData,
    posDetails,
  };
}

async function tellFailedSync(isListInView: () => boolean): Promise<void> {
  const isReachable = await getReachability();
  const failure = i18n.t(Resources.POS_LIST_SYNC_FAILED);
  // The toast must cover neither the button that syncs again, at the top of the list, nor a shop's
  // check-in button, at the bottom of the screen that may have opened meanwhile.
  const position = isListInView() ? 'bottom' : 'top';
  if (isReachable === false) {
    const customMessage = i18n.t(Resources.NO_CONNECTION);
    showWarningToast({ customMessage, customDescription: failure, position });
  } else {
    showErrorToast({ customMessage: failure, position });
  }
}

/** Starts the sync a moment later, so that the press or pull that asked for it can end first. */
function refreshSyncData(): void {
  setTimeout(() => {
    // Otherwise a double tap would fetch all pages twice.
    if (isPosSyncRunning.get()) return;
    try {
      startPosDetailsSync();
    } catch (error) {
      // eslint-disable-next-line no-console
      console.error('The sync of the points of sale could not be requested:', error);
    }
  }, 1);
}
