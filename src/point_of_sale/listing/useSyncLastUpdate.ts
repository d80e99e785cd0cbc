import { useEffect, useState } from 'react';
import { SyncLastUpdateSchemaName } from '@/database/schemas/syncLastUpdate';
import { RealmQueryBuilder } from '@/point_of_sale/listing/RealmQueryBuilder';
import {
  addMarkSyncLastUpdateObserver,
  removeMarkSyncLastUpdateObserver,
} from '@/services/sync/pos/markSyncLastUpdate';
import type { SyncTypes } from '@/services/sync/pos/SyncTypes';

export interface SyncLastUpdate {
  /** The time of the last completed sync; absent when there was none. */
  lastUpdate?: Date;
  /** Whether a further sync has completed since the last value. */
  shouldReload: boolean;
}

/** When this kind of sync last completed; undefined until that has been read from the store. */
export function useSyncLastUpdate(type: SyncTypes): SyncLastUpdate | undefined {
  const [syncLastUpdate, setSyncLastUpdate] = useState<SyncLastUpdate>();

  useEffect(() => {
    const receive = (lastUpdate?: Date) =>
      setSyncLastUpdate((known) => ({
        lastUpdate,
        // Compares for another time, not a later one: the phone's clock can have been set back.
        shouldReload: lastUpdate?.getTime() !== known?.lastUpdate?.getTime(),
      }));
    addMarkSyncLastUpdateObserver(type, receive);
    // If a sync completes while the store is read, its time is newer than the stored one.
    const receiveStored = (lastUpdate?: Date) =>
      setSyncLastUpdate((known) => known ?? { lastUpdate, shouldReload: Boolean(lastUpdate) });
    getStoredDate(type).then(receiveStored, () => receiveStored());
    return () => removeMarkSyncLastUpdateObserver(type, receive);
  }, [type]);

  return syncLastUpdate;
}

async function getStoredDate(type: SyncTypes): Promise<Date | undefined> {
  const marks = new RealmQueryBuilder(SyncLastUpdateSchemaName).where('type', `= '${type}'`);
  return (await marks.query()).at(0)?.lastUpdate;
}
