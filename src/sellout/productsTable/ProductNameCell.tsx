import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { withColon } from '@/i18n/withColon';
import { SelloutLogEvents } from '@/point_of_sale/home/analytics/SelloutLogEvents';
import { useTriggerAnalytics } from '@/point_of_sale/selloutWidget/useTriggerAnalytics';
import { AlertTags } from '@/sellout/alerts/AlertTags';
import type { AlertTagsMap } from '@/sellout/alerts/AlertTag';
import { useAlertTags } from '@/sellout/alerts/useAlertTags';
import { useContextProductAlert } from '@/sellout/alerts/useContextProductAlert';
import type { MixProduct, SelloutId } from '@/sellout/api/selloutRecords';
import { Touchable } from '@/ui/components/Touchable';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { CaptionSmallText, OverlineText } from '@/ui/typography/TypographyIndex';

interface ProductNameCellProps {
  product: MixProduct;
  handleNavigateToDetails: (product: MixProduct) => void;
  alertTagsMap: AlertTagsMap;
  lastExtractionTime?: string;
  posId?: SelloutId | null;
}

/** A product's name; a press opens its unanswered alerts or, without any, its details. */
export function ProductNameCell({
  product,
  handleNavigateToDetails,
  alertTagsMap,
  lastExtractionTime = '',
  posId,
}: ProductNameCellProps) {
  const { t } = useTranslation();
  const { trackEvent } = useTriggerAnalytics();
  const { handleSetupProductStates } = useContextProductAlert();
  const { tags, pendingTags } = useAlertTags(product.mirvoId, alertTagsMap);

  const open = () => {
    if (pendingTags.length > 0) {
      handleSetupProductStates({
        productId: product.id,
        tags: pendingTags,
        isAlertBottomSheetVisible: true,
        lastExtractionTime,
        ...(posId && { posId }),
      });
      trackEvent(SelloutLogEvents.CLICK_PRODUCT_WITH_ALERT, {});
    } else {
      trackEvent(SelloutLogEvents.CLICK_PRODUCT_NO_ALERT, {});
      handleNavigateToDetails(product);
    }
  };
  return (
    <Touchable testID="product-button" style={styles.cell} onPress={open}>
      <OverlineText testID="product-name" color={Color.BLUE_500}>
        {product.name}
      </OverlineText>
      <View testID="ean-text">
        <CaptionSmallText color={Color.BLACK_500}>
          {`${withColon(t(Resources.SELLOUT_PRODUCT_SCREEN_EXTERNAL_CODE))} ${product.externCode}`}
        </CaptionSmallText>
      </View>
      <AlertTags tags={tags} pendingTags={pendingTags} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  cell: { alignItems: 'flex-start', maxWidth: 160, paddingTop: Spacing.SMALL },
});
