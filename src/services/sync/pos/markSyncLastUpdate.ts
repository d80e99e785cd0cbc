import { getRealm } from '@/database/getRealm';
import { SyncLastUpdateSchemaName } from '@/database/schemas/syncLastUpdate';
import { Logger } from '@/services/host/hostModules';
import type { SyncTypes } from '@/services/sync/pos/SyncTypes';

/** Gets nothing when there is no completed sync any more. */
type SyncObserver = (timestamp?: Date) => void;

const observers = new Map<SyncTypes, SyncObserver>();

/** One observer for each type: a later one takes the place of the earlier. */
export function addMarkSyncLastUpdateObserver(type: SyncTypes, observer: SyncObserver): void {
  observers.set(type, observer);
}

/** Leaves the observer alone that has taken the place of this one. */
export function removeMarkSyncLastUpdateObserver(type: SyncTypes, observer: SyncObserver): void {
  if (observers.get(type) === observer) observers.delete(type);
}

/** Stores when a sync completed, and tells its observer. */
export async function markSyncLastUpdate(type: SyncTypes, lastUpdate: Date): Promise<void> {
  const realm = await getRealm();
  realm.write(() => realm.create(SyncLastUpdateSchemaName, { type, lastUpdate }, 'all'));
  tellSyncObserver(type, lastUpdate);
}

export function tellSyncObserver(type: SyncTypes, lastUpdate?: Date): void {
  try {
    observers.get(type)?.(lastUpdate);
  } catch (error) {
    Logger.logDebug(`[RN] the observer of ${type} failed: ${error}`);
  }
}
