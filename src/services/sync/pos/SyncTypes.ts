/** What the sync server can send; names both the messages and the mark of the last time. */
export const SyncTypes = {
  POINT_OF_SALE_SYNC: 'POINT_OF_SALE_SYNC',
} as const;

export type SyncTypes = (typeof SyncTypes)[keyof typeof SyncTypes];
