import type { MixProduct } from '@/sellout/api/selloutRecords';
import type { SortDirection } from '@/sellout/table/sortConfiguration';

/** The column of the products themselves; every other one is named by its figure's heading. */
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

/** The device's own order; made once, since each comparison would look it up again. */
const { compare: compareTexts } = new Intl.Collator();

const compare = (first: string | number, second: string | number): number =>
  typeof first === 'number' && typeof second === 'number'
    ? first - second
    : compareTexts(String(first), String(second));

/** What a product's row shows in the column. */
export const findInformation = ({ information }: MixProduct, header: string) =>
  information.find(({ infoHeader, showOnOverview }) => showOnOverview && infoHeader === header);

function getSortValue(product: MixProduct, sortKey: string): string | number {
  if (sortKey === NAME_COLUMN) return product.name.toLowerCase();
  const information = findInformation(product, sortKey);
  return information?.infoNumber ?? information?.infoValue?.toLowerCase() ?? '';
}
