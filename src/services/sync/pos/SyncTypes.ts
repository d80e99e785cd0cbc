/** The types of the sync server's messages, and the keys of `SyncLastUpdate` records. */
export const SyncTypes = {
  POINT_OF_SALE_SYNC: 'POINT_OF_SALE_SYNC',
} as const;

export type SyncTypes = (typeof SyncTypes)[keyof typeof SyncTypes];
