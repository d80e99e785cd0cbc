/** The statuses that a product can have without the host's configuration. */
export const ResultScreenPresenceLabel = {
  PRESENT: 'present',
  OUT_OF_STOCK: 'outOfStock',
} as const;

export type ResultScreenPresenceLabel =
  (typeof ResultScreenPresenceLabel)[keyof typeof ResultScreenPresenceLabel];
