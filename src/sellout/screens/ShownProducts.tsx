import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { hasAlert } from '@/sellout/alerts/hasAlert';
import { useAlertTagData } from '@/sellout/alerts/useAlertTagData';
import { useContextProductAlert } from '@/sellout/alerts/useContextProductAlert';
import { ProductCardList } from '@/sellout/cards/ProductCardList';
import type { ViewMode } from '@/sellout/groupBy/GroupBySelector';
import type { GroupBy, ProductGroup } from '@/sellout/groupBy/groupProducts';
import { ProductsTables } from '@/sellout/productsTable/ProductsTables';
import { useSelloutPosId } from '@/sellout/useSelloutPosId';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { SubtitleSmallText } from '@/ui/typography/TypographyIndex';

interface ShownProductsProps {
  viewMode: ViewMode;
  groupedData: ProductGroup[];
  lastExtractionTime?: string;
  selectedFilter?: GroupBy;
  searchValue: string;
}

/** The products that pass the search and the alerts filter, or a text that there are none. */
export function ShownProducts({ viewMode, searchValue, ...shown }: ShownProductsProps) {
  const { t } = useTranslation();
  const { data: alertTagsMap } = useAlertTagData({ posId: useSelloutPosId() });
  const { isFilterByOnlyAlert } = useContextProductAlert();
  const hasProducts = shown.groupedData.some(({ products }) =>
    products.some((product) => !isFilterByOnlyAlert || hasAlert(product, alertTagsMap)),
  );

  if (!hasProducts) {
    return (
      <View style={styles.notFound}>
        <SubtitleSmallText align="center" color={Color.BLACK_400}>
          {searchValue
            ? `${t(Resources.SMART_TASKS_SEARCH_NOT_FOUND)} \n"${searchValue}"`
            : t(Resources.SMART_TASKS_EMPTY_STATE_TITLE)}
        </SubtitleSmallText>
      </View>
    );
  }
  return viewMode === 'CARD' ? (
    <ProductCardList {...shown} />
  ) : (
    <ProductsTables {...shown} searchValue={searchValue} />
  );
}

const styles = StyleSheet.create({
  notFound: { marginTop: Spacing.LARGE, marginHorizontal: Spacing.MEDIUM },
});
