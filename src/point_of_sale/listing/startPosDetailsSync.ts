import { createUuid } from '@/platform/createUuid';
import { getReachability } from '@/platform/network/getReachability';
import { disconnect } from '@/services/sync/disconnect';
import { posListingSyncManager } from '@/services/sync/pos/posListingSyncManager';
import { SyncTypes } from '@/services/sync/pos/SyncTypes';
import { ServiceRegistry } from '@/services/sync/ServiceRegistry';

/** Asks the sync server for all points of sale, which arrive page by page on the sync channel. */
export function startPosDetailsSync(): void {
  const sendMessage = ServiceRegistry.getSyncModule();
  const id = createUuid();
  posListingSyncManager.start(id, disconnect);
  void sendMessage(SyncTypes.POINT_OF_SALE_SYNC, { id });
  void endWithoutNetwork(id);
}

/** Ends the sync when the phone is offline, as the socket can still look open for a long time. */
async function endWithoutNetwork(id: string): Promise<void> {
  if ((await getReachability()) !== false) return;
  posListingSyncManager.fail(id);
  await disconnect();
}
