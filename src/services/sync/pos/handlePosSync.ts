import { mapPosListingReponseToEntity } from '@/services/sync/pos/mapPosListingReponseToEntity';
import { posListingSyncManager } from '@/services/sync/pos/posListingSyncManager';
import type { PosSyncPage } from '@/services/sync/pos/PosSyncPage';

export const handlePosSync = (page: PosSyncPage): void =>
  posListingSyncManager.proccess(mapPosListingReponseToEntity(page), page.metadata);
