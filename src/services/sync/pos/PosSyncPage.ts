/** One answer to a request for points of sale. Values that may be odd have the type unknown. */
export interface PosSyncPage {
  payload?: { pointsOfSale?: unknown } | null;
  metadata?: PosSyncMetadata | null;
}

export interface PosSyncMetadata {
  /** The id of the sync that the page belongs to. */
  id?: unknown;
  /** A number, or a text that holds one. */
  totalPages?: unknown;
}

/** How many pages the sync has; NaN when the page doesn't say. */
export const parseTotalPages = (metadata?: PosSyncMetadata | null): number =>
  /^\d+$/.test(String(metadata?.totalPages)) ? Number(metadata?.totalPages) : NaN;
