import { getRealm } from '@/database/getRealm';
import { SyncLastUpdateSchemaName } from '@/database/schemas/syncLastUpdate';
import { Logger } from '@/services/host/hostModules';
import type { SyncTypes } from '@/services/sync/pos/SyncTypes';

/** Called without a date when the synced data have been removed. */
type SyncObserver = (timestamp?: Date) => void;

const observers = new Map<SyncTypes, SyncObserver>();

/** Each type has one observer: a new one replaces the old one. */
export function addMarkSyncLastUpdateObserver(type: SyncTypes, observer: SyncObserver): void {
  observers.set(type, observer);
}

/** Does nothing when another observer has already replaced this one. */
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
