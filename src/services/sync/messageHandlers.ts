import { handlePosSync } from '@/services/sync/pos/handlePosSync';
import { posListingSyncManager } from '@/services/sync/pos/posListingSyncManager';
import type { PosSyncPage } from '@/services/sync/pos/PosSyncPage';
import { SyncTypes } from '@/services/sync/pos/SyncTypes';

export interface MessageHandler {
  /** A message as the server wrote it, and the same parsed. Called in the order of arrival. */
  receive(text: string, message: unknown): void;
  /**
   * No further answer to the request with this payload comes: it never left, or the socket that it
   * left on has closed. The channel doesn't know which answer is the last, so it also tells this
   * when a socket closes long after everything has come.
   */
  fail(payload: unknown): void;
}

/** Who takes part in the talk with the sync server, by the type of the messages. */
export const messageHandlers = new Map<string, MessageHandler>([
  [
    SyncTypes.POINT_OF_SALE_SYNC,
    {
      receive: (_, page) => handlePosSync(page as PosSyncPage),
      fail: (request) => posListingSyncManager.fail((request as { id: string }).id),
    },
  ],
]);
