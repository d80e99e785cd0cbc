import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { withColon } from '@/i18n/withColon';
import { SelloutLogEvents } from '@/point_of_sale/home/analytics/SelloutLogEvents';
import { useTriggerAnalytics } from '@/point_of_sale/selloutWidget/useTriggerAnalytics';
import { AlertTags } from '@/sellout/alerts/AlertTags';
import type { AlertTagsMap } from '@/sellout/alerts/AlertTag';
import { useAlertTags } from '@/sellout/alerts/useAlertTags';
import type { MixProduct } from '@/sellout/api/selloutRecords';
import { IndicationsGrid } from '@/sellout/cards/IndicationsGrid';
import { useOpenProductDetail } from '@/sellout/useOpenProductDetail';
import { useRoutePosId } from '@/sellout/useSelloutPosId';
import { Touchable } from '@/ui/components/Touchable';
import { ChevronRight } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { useTheme } from '@/ui/theme/useTheme';

interface ProductCardProps {
  product: MixProduct;
  alertTagsMap: AlertTagsMap;
  lastExtractionTime?: string;
  /** The card's position among all cards. */
  index: number;
}

/** How many cards appear one after the other; those further down appear without a delay. */
const STAGGERED_CARDS = 10;

export const ProductCard = memo(function ProductCard({
  product,
  alertTagsMap,
  lastExtractionTime,
  index,
}: ProductCardProps) {
  const { t } = useTranslation();
  const { colors } = useTheme().theme;
  const { trackEvent } = useTriggerAnalytics();
  const openProductDetail = useOpenProductDetail();
  const posId = useRoutePosId();
  const { tags, pendingTags } = useAlertTags(product.mirvoId, alertTagsMap);
  const { id, name, ean, externCode, information } = product;

  const open = () => {
    trackEvent(SelloutLogEvents.CLICK_CARD_PRODUCT, { prod: ean, lastExtractionTime, id });
    openProductDetail({ mixId: id, lastExtractionTime, posId });
  };
  return (
    <Animated.View
      entering={FadeIn.duration(300).delay(index < STAGGERED_CARDS ? 50 * index : 0)}
      style={styles.card}
    >
      <AlertTags horizontal tags={tags} pendingTags={pendingTags} />
      <Touchable style={styles.header} onPress={open}>
        <Text numberOfLines={2} style={styles.name}>
          {name}
        </Text>
        <View style={styles.chevron}>
          <ChevronRight color={colors.corporateBlack300} />
        </View>
      </Touchable>
      <Text style={styles.code}>
        {`${withColon(t(Resources.SMART_TASKS_EXTERNAL_CODE))} ${externCode}`}
      </Text>
      <IndicationsGrid
        showColors
        items={information.map(({ infoDescription, infoValue = '' }) => ({
          title: infoDescription,
          value: infoValue,
        }))}
      />
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  card: {
    gap: Spacing.EXTRA_SMALL,
    marginBottom: Spacing.MEDIUM,
    padding: Spacing.MEDIUM,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: Color.BLACK_200,
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: Spacing.SMALL },
  name: { flex: 1, fontSize: 22, fontWeight: '500', color: Color.BLACK_600 },
  chevron: { alignItems: 'center', justifyContent: 'center', width: 24, height: 24 },
  code: { fontSize: 14, color: Color.BLACK_400 },
});
