import { memo } from 'react';
import type { MixProduct } from '@/sellout/api/selloutRecords';
import { useProductsTable } from '@/sellout/productsTable/useProductsTable';
import { SelloutTable } from '@/sellout/table/SelloutTable';

interface ProductsTableSectionProps {
  products?: MixProduct[];
  title?: string;
  lastExtractionTime?: string;
}

const NO_PRODUCTS: MixProduct[] = [];

export const ProductsTableSection = memo(function ProductsTableSection({
  products = NO_PRODUCTS,
  title,
  lastExtractionTime,
}: ProductsTableSectionProps) {
  const { columnTitles, tableData, sortConfiguration, handleColumnPress } = useProductsTable({
    data: products,
    lastExtractionTime,
  });

  if (tableData.length === 0) return null;
  return (
    <SelloutTable
      stickyFirstColumn
      title={title}
      columns={columnTitles}
      data={tableData}
      sortConfiguration={sortConfiguration}
      onColumnPress={handleColumnPress}
    />
  );
});
