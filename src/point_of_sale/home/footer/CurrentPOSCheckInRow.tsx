import { View } from 'react-native';
import { CheckoutButton } from '@/point_of_sale/home/footer/CheckoutButton';
import { Styles } from '@/point_of_sale/home/footer/Footer.styles';
import { ReportButton } from '@/point_of_sale/home/footer/ReportButton';
import { TaskButton } from '@/point_of_sale/home/footer/TaskButton';
import { useTaskButton } from '@/point_of_sale/home/state/useTaskButton';
import { VGap } from '@/ui/components/VGap';
import { useStyles } from '@/ui/theme/useStyles';

interface CurrentPOSCheckInRowProps {
  onPressTask?: () => void;
  onPressReport?: () => void;
  onPressCheckout?: () => void;
}

/** The buttons during a visit: tasks, report and check-out. */
export function CurrentPOSCheckInRow({
  onPressTask,
  onPressReport,
  onPressCheckout,
}: CurrentPOSCheckInRowProps) {
  const styles = useStyles(Styles);
  const { total, finished } = useTaskButton();
  return (
    <View>
      <View style={styles.row}>
        <TaskButton total={total} finished={finished} onPress={onPressTask} />
        <ReportButton onPress={onPressReport} />
      </View>
      <VGap small />
      <CheckoutButton onPress={onPressCheckout} />
    </View>
  );
}
