import { getRealm } from '@/database/getRealm';
import { type NewPosDetailsRecord, PosDetailsSchemaName } from '@/database/schemas/posDetails';
import { delay } from '@/platform/delay';
import { Logger } from '@/services/host/hostModules';
import { markSyncLastUpdate } from '@/services/sync/pos/markSyncLastUpdate';
import { parseTotalPages, type PosSyncMetadata } from '@/services/sync/pos/PosSyncPage';
import { removeOtherPosDetails } from '@/services/sync/pos/removeOtherPosDetails';
import { savePosDetailsList } from '@/services/sync/pos/savePosDetailsList';
import { SyncTypes } from '@/services/sync/pos/SyncTypes';
import { isPosSyncRunning } from '@/services/sync/pos/isPosSyncRunning';

const PAGE_TIME_LIMIT = 60_000;

interface PosSync {
  id: string;
  /** What to do about a server that has fallen silent. */
  closeChannel: () => void;
  pageCount: number;
  /** The points of sale of each page, by which one that comes twice is known. */
  pages: Set<string>;
  /** The points of sale in its pages so far, refused ones too. */
  namedIds: number[];
  timeLimit?: ReturnType<typeof setTimeout>;
}

/**
 * Stores the pages of the current sync. The list is usable all the time: pages are written over the
 * stored points of sale, and only a sync that came through removes the others.
 */
class PosListingSyncManager {
  private sync?: PosSync;
  private queue = Promise.resolve();

  /** Makes this the current sync; an earlier one is abandoned. */
  start(id: string, closeChannel: () => void): void {
    this.end();
    this.sync = { id, closeChannel, pageCount: 0, pages: new Set(), namedIds: [] };
    this.limitWait(this.sync);
    isPosSyncRunning.set(true);
  }

  /** Takes a page of the current sync; without its points of sale the sync fails. */
  proccess(shops: NewPosDetailsRecord[] | undefined, metadata?: PosSyncMetadata | null): void {
    const { sync } = this;
    if (!sync || metadata?.id !== sync.id) return;
    this.limitWait(sync);
    this.enqueue(sync, () =>
      shops ? this.store(sync, shops, parseTotalPages(metadata)) : this.end(),
    );
  }

  /** The server sends no more; pages that have already arrived still count. */
  fail(id: string): void {
    if (this.sync?.id === id) this.enqueue(this.sync, () => this.end());
  }

  private async store(sync: PosSync, shops: NewPosDetailsRecord[], total: number): Promise<void> {
    try {
      const realm = await getRealm();
      if (this.sync !== sync) return;
      savePosDetailsList(realm, shops);
      const ids = shops.map(({ id }) => id);
      // Counted twice, a page would pass for one that never came, whose points of sale would go.
      if (ids.length > 0 && sync.pages.has(ids.join())) return;
      sync.pages.add(ids.join());
      for (const id of ids) sync.namedIds.push(id);
      sync.pageCount += 1;
      // eslint-disable-next-line no-console
      console.log(`@processedPagesCount: [${sync.pageCount}/${total}]`);
      if (!(sync.pageCount >= total)) return;

      await delay(0);
      if (this.sync !== sync) return;
      removeOtherPosDetails(realm, sync.namedIds);
      await markSyncLastUpdate(SyncTypes.POINT_OF_SALE_SYNC, new Date());
    } catch {
      const line = `[RN] error saving pos deatails list. Count: ${shops.length} `;
      Logger.audit(line, PosDetailsSchemaName);
    }
    if (this.sync === sync) this.end();
  }

  /** Pages can arrive faster than they are stored. */
  private enqueue(sync: PosSync, work: () => void | Promise<void>): void {
    this.queue = this.queue.then(() => (this.sync === sync ? work() : undefined));
  }

  private limitWait(sync: PosSync): void {
    clearTimeout(sync.timeLimit);
    sync.timeLimit = setTimeout(() => {
      this.fail(sync.id);
      // A connection that died without a word still looks open, and the next sync would use it.
      sync.closeChannel();
    }, PAGE_TIME_LIMIT);
  }

  /** Abandons the current sync, with the pages that wait to be stored. */
  end(): void {
    clearTimeout(this.sync?.timeLimit);
    this.sync = undefined;
    isPosSyncRunning.set(false);
  }
}

export const posListingSyncManager = new PosListingSyncManager();
