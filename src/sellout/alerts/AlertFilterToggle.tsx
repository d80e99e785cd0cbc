import { Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { SelloutLogEvents } from '@/point_of_sale/home/analytics/SelloutLogEvents';
import { useTriggerAnalytics } from '@/point_of_sale/selloutWidget/useTriggerAnalytics';
import { useContextProductAlert } from '@/sellout/alerts/useContextProductAlert';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';

/** On screens that are narrower, in points, the texts don't fit in their usual size. */
const USUAL_WIDTH = 360;

/** Switches between all products and only those with alerts. */
export function AlertFilterToggle() {
  const { t } = useTranslation();
  const { trackEvent } = useTriggerAnalytics();
  const isNarrow = useWindowDimensions().width < USUAL_WIDTH;
  const { productSurveys, isFilterByOnlyAlert, setFilterByOnlyAlert } = useContextProductAlert();
  if (!productSurveys?.length) return null;

  const alerts = `${t(Resources.SMART_TASKS_FILTER_ONLY_ALERTS)} (${productSurveys.length})`;
  const segments = [
    {
      label: t(Resources.SELLOUT_SHOW_ALL),
      isSelected: !isFilterByOnlyAlert,
      onPress: () => setFilterByOnlyAlert(false),
    },
    {
      label: alerts,
      isSelected: isFilterByOnlyAlert,
      onPress: () => {
        trackEvent(SelloutLogEvents.CLICK_SEE_ALERT_ONLY, {});
        setFilterByOnlyAlert(true);
      },
    },
  ];
  return (
    <View accessibilityRole="radiogroup" style={styles.box}>
      {segments.map(({ label, isSelected, onPress }) => (
        <Pressable
          key={label}
          accessibilityRole="radio"
          accessibilityState={{ checked: isSelected }}
          hitSlop={{ top: Spacing.MINIMAL, bottom: Spacing.MINIMAL }}
          style={[styles.segment, isSelected && styles.selected]}
          onPress={onPress}
        >
          <Text
            numberOfLines={1}
            adjustsFontSizeToFit
            style={[styles.text, isSelected && styles.selectedText, isNarrow && styles.smallText]}
          >
            {label}
          </Text>
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flex: 1,
    flexDirection: 'row',
    height: 40,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Color.BLACK_100,
    backgroundColor: Color.WHITE,
  },
  // The longer text gets more space than the shorter one.
  segment: {
    flexGrow: 1,
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: Spacing.TINY,
  },
  selected: { backgroundColor: Color.BLACK_75 },
  text: { fontSize: 16, fontWeight: '600', color: Color.BLACK_700 },
  selectedText: { fontWeight: '700' },
  smallText: { fontSize: 13 },
});
