import {
  mapPosListingEntityToView,
  type PosListingItem,
  ROW_FIELDS,
} from '@/point_of_sale/listing/mapPosListingEntityToView';
import type { PosListingFilterParams } from '@/point_of_sale/listing/PosListingFilterParams';
import { queryPosListing } from '@/point_of_sale/listing/queryPosListing';
import { getAllPosDetails } from '@/services/sync/pos/getAllPosDetails';

/**
 * The rows for the user's choices, or all of them; null when the store can't be read, undefined
 * when only the choices can't be applied.
 */
export async function readPosListing(
  filters?: PosListingFilterParams,
): Promise<PosListingItem[] | null | undefined> {
  try {
    const shops = filters ? await queryPosListing(filters) : await getAllPosDetails();
    return shops?.only(...ROW_FIELDS).map(mapPosListingEntityToView) ?? null;
  } catch (error) {
    // eslint-disable-next-line no-console
    console.error('Filtering the points of sale failed:', error);
    return filters && (await readPosListing()) ? undefined : null;
  }
}
