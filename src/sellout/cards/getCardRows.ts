import type { AlertTagsMap } from '@/sellout/alerts/AlertTag';
import type { MixProduct } from '@/sellout/api/selloutRecords';
import type { ProductGroup } from '@/sellout/groupBy/groupProducts';
import { hasAlert } from '@/sellout/alerts/hasAlert';

type CardRow = { key: string } & (
  { title: string; product?: undefined } | { product: MixProduct; index: number }
);

interface CardRowsRequest {
  groupedData: ProductGroup[];
  isGrouped: boolean;
  isFilterByOnlyAlert: boolean;
  alertTagsMap: AlertTagsMap;
}

/** The list's rows: the products, below a heading for each group that isn't empty. */
export function getCardRows({
  groupedData,
  isGrouped,
  isFilterByOnlyAlert,
  alertTagsMap,
}: CardRowsRequest): CardRow[] {
  const rows: CardRow[] = [];
  let index = 0;
  for (const { title, products } of groupedData) {
    const shown = isFilterByOnlyAlert
      ? products.filter((product) => hasAlert(product, alertTagsMap))
      : products;
    if (shown.length === 0) continue;
    if (isGrouped && title) rows.push({ key: `header-${title}`, title });
    for (const product of shown) rows.push({ key: `item-${product.id}`, product, index: index++ });
  }
  return rows;
}
