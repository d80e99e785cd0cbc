import { createUuid } from '@/platform/createUuid';
import { disconnect } from '@/services/sync/disconnect';
import { posListingSyncManager } from '@/services/sync/pos/posListingSyncManager';
import { SyncTypes } from '@/services/sync/pos/SyncTypes';
import { ServiceRegistry } from '@/services/sync/ServiceRegistry';

/** Asks the sync server for all points of sale; their pages come in through the sync channel. */
export function startPosDetailsSync(): void {
  const sendMessage = ServiceRegistry.getSyncModule();
  const id = createUuid();
  posListingSyncManager.start(id, disconnect);
  void sendMessage(SyncTypes.POINT_OF_SALE_SYNC, { id });
}
