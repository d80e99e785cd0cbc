import { mapPosListingReponseToEntity } from '@/services/sync/pos/mapPosListingReponseToEntity';
import { posListingSyncManager } from '@/services/sync/pos/posListingSyncManager';
import type { PosSyncPage } from '@/services/sync/pos/PosSyncPage';

/** Takes one page that the sync server sent. */
export const handlePosSync = (page: PosSyncPage): void =>
  posListingSyncManager.proccess(mapPosListingReponseToEntity(page), page.metadata);
