import { View } from 'react-native';
import { Styles } from '@/point_of_sale/home/DashboardWidgets.styles';
import { DashboardRow } from '@/point_of_sale/home/cards/DashboardRow';
import { useDashboardWidgets } from '@/point_of_sale/home/state/useDashboardWidgets';
import { useVisitInfo } from '@/point_of_sale/home/visits/useVisitInfo';
import { VisitsCard } from '@/point_of_sale/home/visits/VisitsCard';
import { PerfectStoreWidget } from '@/point_of_sale/perfectStoreWidget/PerfectStoreWidget';
import { SelloutWidget } from '@/point_of_sale/selloutWidget/SelloutWidget';
import { DividedView } from '@/ui/components/DividedView';
import { useStyles } from '@/ui/theme/useStyles';

interface DashboardWidgetsProps {
  posId: number;
  itineraryDateISO8601: string;
  onVisitCardPress: () => void;
}

/** The panels of a shop's home: sell-out, Perfect Store scores and visits. */
export function DashboardWidgets({
  posId,
  itineraryDateISO8601,
  onVisitCardPress,
}: DashboardWidgetsProps) {
  const styles = useStyles(Styles);
  const { isSelloutIndicatorsActive, isPerfectStoreActive, isVisitGoalActive } =
    useDashboardWidgets();
  const visitInfo = useVisitInfo(posId, itineraryDateISO8601);
  return (
    <DividedView style={styles.container}>
      {isSelloutIndicatorsActive && (
        <View testID="sellout-widget">
          <SelloutWidget posId={posId} />
        </View>
      )}
      {isPerfectStoreActive && <PerfectStoreWidget posId={posId} />}
      {isVisitGoalActive && visitInfo && (
        <DashboardRow>
          <VisitsCard data={visitInfo} onPress={onVisitCardPress} />
        </DashboardRow>
      )}
    </DividedView>
  );
}
