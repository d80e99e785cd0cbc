import { useCallback, useMemo, useState } from 'react';
import { SelloutLogEvents } from '@/point_of_sale/home/analytics/SelloutLogEvents';
import { useTriggerAnalytics } from '@/point_of_sale/selloutWidget/useTriggerAnalytics';
import type { MixProduct } from '@/sellout/api/selloutRecords';
import { NAME_COLUMN, sortProductsList } from '@/sellout/productsTable/sortProductsList';
import { useProductsTableRows } from '@/sellout/productsTable/useProductsTableRows';
import {
  getNextSortDirection,
  type SortConfiguration,
  type SortDirection,
} from '@/sellout/table/sortConfiguration';

interface ProductsTableRequest {
  data: MixProduct[];
  lastExtractionTime?: string;
}

interface SortedProducts {
  /** The products before they were sorted. */
  given: MixProduct[];
  products: MixProduct[];
  /** Names the column by its key: its position changes when the alerts filter removes columns. */
  sort?: { sortKey: string; direction: SortDirection };
}

export function useProductsTable({ data, lastExtractionTime }: ProductsTableRequest) {
  const { trackEvent } = useTriggerAnalytics();
  const [held, setHeld] = useState<SortedProducts>({ given: data, products: data });
  // New products replace the sorted ones, some of which may no longer exist.
  const current = held.given === data ? held : { given: data, products: data };
  if (current !== held) setHeld(current);
  const { products, sort } = current;

  const {
    rawColumns,
    columns,
    data: tableData,
  } = useProductsTableRows(products, lastExtractionTime);

  const sortConfiguration = useMemo<SortConfiguration | undefined>(
    () => sort && { columnIndex: rawColumns.indexOf(sort.sortKey), direction: sort.direction },
    [sort, rawColumns],
  );
  const handleColumnPress = useCallback(
    (columnIndex: number) => {
      const direction = getNextSortDirection(sortConfiguration, columnIndex);
      if (!direction) {
        setHeld({ given: data, products: data });
        return;
      }
      const sortKey = rawColumns[columnIndex];
      trackEvent(
        sortKey === NAME_COLUMN
          ? SelloutLogEvents.ORDER_BY_PRODUCT
          : SelloutLogEvents.ORDER_BY_INDICATOR,
        { sort_direction: direction },
      );
      setHeld({
        given: data,
        products: sortProductsList({ products, sortKey, direction }),
        sort: { sortKey, direction },
      });
    },
    [data, products, sortConfiguration, rawColumns, trackEvent],
  );
  return {
    columnTitles: columns,
    tableData,
    sortConfiguration,
    handleColumnPress,
  };
}
