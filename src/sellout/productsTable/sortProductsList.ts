import type { MixProduct } from '@/sellout/api/selloutRecords';
import type { SortDirection } from '@/sellout/table/sortConfiguration';

/** The key of the column with the names; the others have their figures' headings as keys. */
export const NAME_COLUMN = 'name';

interface Sorting {
  products: MixProduct[];
  sortKey: string;
  direction: SortDirection;
}

/** Products that are equal in this column keep their order. */
export function sortProductsList({ products, sortKey, direction }: Sorting): MixProduct[] {
  const sign = direction === 'asc' ? 1 : -1;
  return products
    .map((product) => ({ product, value: getSortValue(product, sortKey) }))
    .sort((first, second) => sign * compare(first.value, second.value))
    .map(({ product }) => product);
}

/**
 * Compares texts as the phone's language orders them. Created once, because creating it is slow.
 */
const { compare: compareTexts } = new Intl.Collator();

const compare = (first: string | number, second: string | number): number =>
  typeof first === 'number' && typeof second === 'number'
    ? first - second
    : compareTexts(String(first), String(second));

/** The figure that a product shows in a column. */
export const findInformation = ({ information }: MixProduct, header: string) =>
  information.find(({ infoHeader, showOnOverview }) => showOnOverview && infoHeader === header);

function getSortValue(product: MixProduct, sortKey: string): string | number {
  if (sortKey === NAME_COLUMN) return product.name.toLowerCase();
  const information = findInformation(product, sortKey);
  return information?.infoNumber ?? information?.infoValue?.toLowerCase() ?? '';
}
