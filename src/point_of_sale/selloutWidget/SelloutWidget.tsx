import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { SelloutLogEvents } from '@/point_of_sale/home/analytics/SelloutLogEvents';
import { SelloutIcon } from '@/point_of_sale/selloutWidget/SelloutIcon';
import { Styles } from '@/point_of_sale/selloutWidget/SelloutWidget.styles';
import { SelloutWidgetBody } from '@/point_of_sale/selloutWidget/SelloutWidgetBody';
import { useSelloutInfoApi } from '@/point_of_sale/selloutWidget/useSelloutInfoApi';
import { useTriggerAnalytics } from '@/point_of_sale/selloutWidget/useTriggerAnalytics';
import { mmmmmStringFormat } from '@/services/dates/dateStringFormats';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { Divider } from '@/ui/components/Divider';
import { useStyles } from '@/ui/theme/useStyles';
import { SubtitleSmallText } from '@/ui/typography/TypographyIndex';

interface SelloutWidgetProps {
  posId: number;
  showDivider?: boolean;
}

/** The panel with the shop's first sell-out figures, which leads to all of them. */
export function SelloutWidget({ posId, showDivider = false }: SelloutWidgetProps) {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  const navigation = useNavigation();
  const { trackEvent } = useTriggerAnalytics();
  const info = useSelloutInfoApi({ posId });
  const { lastSalesDate, indicators } = info.data ?? {};

  const openIndicators = () => {
    if (!indicators?.length || !lastSalesDate) return;
    trackEvent(SelloutLogEvents.OPEN_SELLOUT_INDICATORS, {});
    navigation.navigate(NavigationRoutes.SELLOUT_NAVIGATOR, {
      screen: NavigationRoutes.SELLOUT_INDICATORS_SCREEN,
      params: { indicators, lastSalesDate },
    });
  };

  const title = t(Resources.SELLOUT_TITLE);
  return (
    <View testID="sellout-indicator">
      <View style={styles.header}>
        <SelloutIcon />
        <SubtitleSmallText testID="sellout-title" color={styles.title.color}>
          {lastSalesDate ? `${title} | ${mmmmmStringFormat(lastSalesDate)}` : title}
        </SubtitleSmallText>
      </View>
      <SelloutWidgetBody state={info} onPressCard={openIndicators} />
      {showDivider && (
        <View testID="widget-divider">
          <Divider style={{ container: styles.divider, line: styles.line }} />
        </View>
      )}
    </View>
  );
}
