import { useNavigation } from '@react-navigation/native';
import { useEffect, useMemo, useState } from 'react';
import { hideFailedSync, tellFailedSync } from '@/point_of_sale/listing/failedSyncNotice';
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

interface ShownShops {
  /** The filters that the shops match, as a text. */
  match?: string;
  /** Null when reading them failed. */
  shops: PosListingItem[] | null;
  /** Whether a sync had completed when they were read. */
  isSynced: boolean;
}

/** The offline list of points of sale: its rows, filters, search and sync. */
export function usePosDetailsList() {
  const navigation = useNavigation();
  const filters = usePosListingParams();
  const syncLastUpdate = useSyncLastUpdate(SyncTypes.POINT_OF_SALE_SYNC);
  const isLoading = useSignal(isPosSyncRunning);
  const [searchText, setSearchText] = useState('');
  const [shown, setShown] = useState<ShownShops>();

  useEffect(() => {
    if (!syncLastUpdate) return;
    const { lastUpdate, shouldReload } = syncLastUpdate;
    if (!filters && lastUpdate && !shouldReload) return;

    const match = JSON.stringify(filters);
    const isSynced = lastUpdate !== undefined;
    let isOutdated = false;
    // A list that shows its rows already would be cut short under the user's finger.
    const showFirst = (shops: PosListingItem[]) => {
      if (isOutdated) return;
      setShown((now) =>
        now?.isSynced && now.shops?.length && now.match === match
          ? now
          : { match, shops, isSynced },
      );
    };
    void readPosListing(filters, showFirst).then((shops) => {
      if (isOutdated) return;
      // If only the filters have failed, the shops on show stay.
      setShown((now) =>
        shops === undefined ? now && { ...now, isSynced } : { match, shops, isSynced },
      );
    });
    return () => {
      isOutdated = true;
    };
  }, [filters, syncLastUpdate]);

  useEffect(
    () => failedPosSync.subscribe(() => void tellFailedSync(() => navigation.isFocused())),
    [navigation],
  );

  const lastSync = syncLastUpdate?.lastUpdate;
  useEffect(hideFailedSync, [lastSync]);

  const shops = shown?.shops;
  const isFiltered = filters !== undefined;
  // A first sync isn't over before its shops have been read: the list would say that there are none.
  const isReadingFirstSync = lastSync !== undefined && shown?.isSynced === false;
  const posDetails = useMemo(
    () =>
      getPosListState({
        shops,
        searchText,
        lastSync: isReadingFirstSync ? undefined : lastSync,
        isSyncing: isLoading || isReadingFirstSync,
        isFiltered,
      }),
    [shops, searchText, lastSync, isLoading, isReadingFirstSync, isFiltered],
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
