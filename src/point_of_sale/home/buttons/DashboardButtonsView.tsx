import { ScrollView, StyleSheet } from 'react-native';
import { useTranslation } from 'react-i18next';
import { trackPosEvent } from '@/point_of_sale/home/analytics/trackPosEvent';
import { DashboardButton } from '@/point_of_sale/home/buttons/DashboardButton';
import { useDashboardButtonList } from '@/point_of_sale/home/buttons/useDashboardButtonList';
import type { POSData } from '@/point_of_sale/home/state/POSData';
import { Spacing } from '@/ui/theme/Spacing';

interface DashboardButtonsViewProps {
  posId: number;
  posData: POSData;
}

/** The row of buttons that lead from a shop's home to its other screens. */
export function DashboardButtonsView({ posId, posData }: DashboardButtonsViewProps) {
  const { t } = useTranslation();
  const buttons = useDashboardButtonList(posId, posData);
  return (
    <ScrollView
      testID="dashboard-buttons-view"
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.content}
    >
      {buttons.map(({ title, icon, event, open }) => (
        <DashboardButton
          key={title}
          title={t(title)}
          Icon={icon}
          onPress={() => {
            if (event) trackPosEvent(event);
            open();
          }}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, marginBottom: Spacing.MEDIUM },
  content: { gap: Spacing.SMALL, paddingHorizontal: Spacing.MEDIUM },
});
