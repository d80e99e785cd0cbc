import { hasAlert } from '@/sellout/alerts/hasAlert';
import { useAlertTagData } from '@/sellout/alerts/useAlertTagData';
import { useContextProductAlert } from '@/sellout/alerts/useContextProductAlert';
import { ProductCardList } from '@/sellout/cards/ProductCardList';
import type { ViewMode } from '@/sellout/groupBy/GroupBySelector';
import type { GroupBy, ProductGroup } from '@/sellout/groupBy/groupProducts';
import { ProductsTables } from '@/sellout/productsTable/ProductsTables';
import { useSelloutPosId } from '@/sellout/useSelloutPosId';
import { NothingFound } from '@/ui/components/NothingFound';

interface ShownProductsProps {
  viewMode: ViewMode;
  groupedData: ProductGroup[];
  lastExtractionTime?: string;
  selectedFilter?: GroupBy;
  searchValue: string;
}

/** The products that pass the search and the alerts filter, or a text that there are none. */
export function ShownProducts({ viewMode, searchValue, ...shown }: ShownProductsProps) {
  const { data: alertTagsMap } = useAlertTagData({ posId: useSelloutPosId() });
  const { isFilterByOnlyAlert } = useContextProductAlert();
  const hasProducts = shown.groupedData.some(({ products }) =>
    products.some((product) => !isFilterByOnlyAlert || hasAlert(product, alertTagsMap)),
  );

  if (!hasProducts) return <NothingFound searchValue={searchValue} />;
  return viewMode === 'CARD' ? (
    <ProductCardList {...shown} alertTagsMap={alertTagsMap} />
  ) : (
    <ProductsTables {...shown} searchValue={searchValue} />
  );
}
