import { getTab } from '@/image_recognition/results/list/filterResultItems';
import { ResultDetailsFormChangedFields as Change } from '@/image_recognition/state/enums/results';
import type { ProductChange } from '@/image_recognition/state/results/edits/ProductChange';
import type { ResultItem } from '@/image_recognition/state/results/ResultItem';

const PRESENCE_FIELDS: string[] = [
  Change.PRESENCE_SHELF,
  Change.PRESENCE_PALLET,
  Change.PRESENCE_TOTAL,
  Change.PRESENCE_TEXT,
];

/**
 * Whether the list would show the product under the other tab while the service hears nothing of it,
 * as happens where the host's configuration hides the fields that say so.
 */
export const isMoveUntold = (
  before: ResultItem,
  after: ResultItem,
  { changes }: ProductChange,
): boolean =>
  getTab(before) !== getTab(after) &&
  !changes.some(
    ({ field, booleanValue, stringValue }) =>
      PRESENCE_FIELDS.includes(field) && (booleanValue ?? stringValue) != null,
  );
