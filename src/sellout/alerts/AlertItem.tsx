import { StyleSheet, View } from 'react-native';
import { SelloutLogEvents } from '@/point_of_sale/home/analytics/SelloutLogEvents';
import { useTriggerAnalytics } from '@/point_of_sale/selloutWidget/useTriggerAnalytics';
import { getAlertItemText, getCategoryIcon } from '@/sellout/alerts/alertCategories';
import type { AlertTag } from '@/sellout/alerts/AlertTag';
import { useLeaveAlertSheet } from '@/sellout/alerts/useLeaveAlertSheet';
import { NativeNavigation } from '@/services/host/hostModules';
import { Touchable } from '@/ui/components/Touchable';
import { ChevronRight } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { BodyLargeText, OverlineText } from '@/ui/typography/TypographyIndex';

/** One alert of the sheet; a press opens its survey in the host. */
export function AlertItem({ alert }: { alert: AlertTag }) {
  const { trackEvent } = useTriggerAnalytics();
  const leaveSheet = useLeaveAlertSheet();
  const { title = alert.title, description } = getAlertItemText(alert.category);

  const respond = () => {
    trackEvent(SelloutLogEvents.PRODUCT_MODAL_RESPOND, {});
    leaveSheet(() => NativeNavigation.navigateToSurvey(alert.mirvoId));
  };
  return (
    <Touchable testID="alert-press" style={styles.row} onPress={respond}>
      <View style={styles.icon}>{getCategoryIcon(alert.category, 16, Color.WHITE)}</View>
      <View style={styles.text}>
        <OverlineText testID="alert-title" color={Color.BLACK_700}>
          {title}
        </OverlineText>
        {description && (
          <View testID="alert-description">
            <BodyLargeText color={Color.BLACK_600}>{description}</BodyLargeText>
          </View>
        )}
      </View>
      <ChevronRight width={24} height={24} color={Color.BLACK_600} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.SMALL,
    paddingVertical: Spacing.MEDIUM,
  },
  icon: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 28,
    height: 28,
    borderRadius: 4,
    backgroundColor: Color.YELLOW_500,
  },
  text: { flex: 1 },
});
