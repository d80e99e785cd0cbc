import type { PosSyncMetadata } from '@/services/sync/pos/PosSyncPage';

/** How many pages the sync has; NaN when the page doesn't say. */
export const parseTotalPages = (metadata?: PosSyncMetadata | null): number =>
  /^\d+$/.test(String(metadata?.totalPages)) ? Number(metadata?.totalPages) : NaN;
