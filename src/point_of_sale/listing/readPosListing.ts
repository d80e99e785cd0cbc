import {
  mapPosListingEntityToView,
  type PosListingItem,
  ROW_FIELDS,
} from '@/point_of_sale/listing/mapPosListingEntityToView';
import type { PosListingFilterParams } from '@/point_of_sale/listing/PosListingFilterParams';
import { queryPosListing } from '@/point_of_sale/listing/queryPosListing';
import { delay } from '@/platform/delay';
import { getAllPosDetails } from '@/services/sync/pos/getAllPosDetails';

/** More rows than a screen holds, shown while the rest is still read. */
const FIRST_ROWS = 50;
const ROWS_A_TURN = 2000;

/**
 * The rows that match the filters, or all rows without filters; null when the store can't be read,
 * undefined when only the filters fail. `showFirst` gets the first rows of a long list ahead.
 */
export async function readPosListing(
  filters?: PosListingFilterParams,
  showFirst?: (rows: PosListingItem[]) => void,
): Promise<PosListingItem[] | null | undefined> {
  try {
    const shops = filters ? await queryPosListing(filters) : await getAllPosDetails();
    if (!shops) return null;
    const entities = shops.only(...ROW_FIELDS);
    const read = (start: number, count: number) =>
      entities.slice(start, start + count).map(mapPosListingEntityToView);

    const first = read(0, FIRST_ROWS);
    if (first.length < FIRST_ROWS) return first;
    showFirst?.(first);
    const turns = [first];
    do {
      await delay(0);
      turns.push(read(FIRST_ROWS + (turns.length - 1) * ROWS_A_TURN, ROWS_A_TURN));
    } while (turns[turns.length - 1].length === ROWS_A_TURN);
    return turns.flat();
  } catch (error) {
    // eslint-disable-next-line no-console
    console.error('Filtering the points of sale failed:', error);
    return filters && (await readPosListing()) ? undefined : null;
  }
}
