import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { SelloutLogEvents } from '@/point_of_sale/home/analytics/SelloutLogEvents';
import { useTriggerAnalytics } from '@/point_of_sale/selloutWidget/useTriggerAnalytics';
import { hasAlert } from '@/sellout/alerts/hasAlert';
import { useAlertTagData } from '@/sellout/alerts/useAlertTagData';
import { useContextProductAlert } from '@/sellout/alerts/useContextProductAlert';
import type { MixProduct } from '@/sellout/api/selloutRecords';
import { ProductNameCell } from '@/sellout/productsTable/ProductNameCell';
import { findInformation, NAME_COLUMN } from '@/sellout/productsTable/sortProductsList';
import { ValueCell } from '@/sellout/table/ValueCell';
import { useOpenProductDetail } from '@/sellout/useOpenProductDetail';
import { useRoutePosId, useSelloutPosId } from '@/sellout/useSelloutPosId';
import { useLatest } from '@/ui/hooks/useLatest';

/** The table's columns, and a row for each product in the given order. */
export function useProductsTableRows(products: MixProduct[], lastExtractionTime?: string) {
  const { t } = useTranslation();
  const { trackEvent } = useTriggerAnalytics();
  const latestOpenDetail = useLatest(useOpenProductDetail());
  const posId = useSelloutPosId();
  const routePosId = useRoutePosId();
  const { data: alertTagsMap } = useAlertTagData({ posId });
  const { isFilterByOnlyAlert } = useContextProductAlert();

  const shown = useMemo(
    () =>
      isFilterByOnlyAlert
        ? products.filter((product) => hasAlert(product, alertTagsMap))
        : products,
    [products, isFilterByOnlyAlert, alertTagsMap],
  );
  const headers = useMemo(() => getHeaders(shown), [shown]);

  const data = useMemo(() => {
    const openDetails = (product: MixProduct) => {
      const { id, ean } = product;
      trackEvent(SelloutLogEvents.CLICK_PRODUCT_NO_ALERT, { prod: ean, lastExtractionTime, id });
      latestOpenDetail.current({ mixId: id, lastExtractionTime, posId: routePosId });
    };
    return shown.map((product) => [
      <ProductNameCell
        key={`prod-${product.id}`}
        product={product}
        handleNavigateToDetails={openDetails}
        alertTagsMap={alertTagsMap}
        lastExtractionTime={lastExtractionTime}
        posId={posId}
      />,
      ...headers.map((header) => (
        <ValueCell key={header} testID="info-value">
          {findInformation(product, header)?.infoValue}
        </ValueCell>
      )),
    ]);
  }, [
    shown,
    headers,
    alertTagsMap,
    lastExtractionTime,
    posId,
    routePosId,
    trackEvent,
    latestOpenDetail,
  ]);

  return {
    rawColumns: useMemo(() => [NAME_COLUMN, ...headers], [headers]),
    columns: useMemo(() => [t(Resources.SELLOUT_PRODUCTS), ...headers], [headers, t]),
    data,
  };
}

/** The headings of all figures that the table shows for any of the products. */
const getHeaders = (products: MixProduct[]): string[] => [
  ...new Set(
    products.flatMap(({ information }) =>
      information
        .filter(({ showOnOverview }) => showOnOverview)
        .map(({ infoHeader }) => infoHeader),
    ),
  ),
];
