import { createUuid } from '@/platform/createUuid';
import { network } from '@/platform/network/network';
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

/**
 * Ends the sync when the phone knows that it is offline, as the socket can still look open for a
 * long time. A phone that can't tell may well be online, so its sync goes on.
 */
async function endWithoutNetwork(id: string): Promise<void> {
  const state = await network.getState().catch(() => undefined);
  if (state?.internetReachable !== false) return;
  posListingSyncManager.fail(id);
  await disconnect();
}
