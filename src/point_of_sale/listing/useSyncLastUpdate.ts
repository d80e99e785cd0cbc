import { useEffect, useState } from 'react';
import { SyncLastUpdateSchemaName } from '@/database/schemas/syncLastUpdate';
import { RealmQueryBuilder } from '@/point_of_sale/listing/RealmQueryBuilder';
import {
  addMarkSyncLastUpdateObserver,
  removeMarkSyncLastUpdateObserver,
} from '@/services/sync/pos/markSyncLastUpdate';
import type { SyncTypes } from '@/services/sync/pos/SyncTypes';

export interface SyncLastUpdate {
  /** Absent when no sync has ever completed. */
  lastUpdate?: Date;
  /** Another sync than the one known before has completed. */
  shouldReload: boolean;
}

/** When this kind of sync last completed; undefined until the store has been asked. */
export function useSyncLastUpdate(type: SyncTypes): SyncLastUpdate | undefined {
  const [syncLastUpdate, setSyncLastUpdate] = useState<SyncLastUpdate>();

  useEffect(() => {
    const receive = (lastUpdate?: Date) =>
      setSyncLastUpdate((known) => ({
        lastUpdate,
        // Not "later": a phone's clock can have been set back since.
        shouldReload: lastUpdate?.getTime() !== known?.lastUpdate?.getTime(),
      }));
    addMarkSyncLastUpdateObserver(type, receive);
    // A sync that completes meanwhile knows better than the store did.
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
