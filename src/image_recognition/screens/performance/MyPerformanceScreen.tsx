import { ScrollView, StyleSheet, View } from 'react-native';
import Toast from 'react-native-toast-message';
import { toastConfig } from '@/image_recognition/components/toasts/toastConfig';
import { EmptyResult } from '@/image_recognition/screens/performance/cards/EmptyResult';
import { LastPhotosAlertCard } from '@/image_recognition/screens/performance/cards/LastPhotosAlertCard';
import { LoadingResult } from '@/image_recognition/screens/performance/cards/LoadingResult';
import { PeriodTitle } from '@/image_recognition/screens/performance/cards/PeriodTitle';
import { PhotoAlertsCard } from '@/image_recognition/screens/performance/cards/PhotoAlertsCard';
import { PhotoPerformanceCard } from '@/image_recognition/screens/performance/cards/PhotoPerformanceCard';
import { useHeaderRight } from '@/image_recognition/screens/performance/useHeaderRight';
import { useMyPerformanceScreen } from '@/image_recognition/screens/performance/useMyPerformanceScreen';
import { useBackToNativeBackHandler } from '@/ui/hooks/useBackToNativeBackHandler';
import { ErrorState } from '@/ui/screenStates/ErrorState';
import { Spacing } from '@/ui/theme/Spacing';
import { useTheme } from '@/ui/theme/useTheme';

interface Day {
  day: string;
  month: string;
}

const write = ({ day, month }: Day) => `${day}/${month}`;

/** Shows how many of the promoter's photos were valid last week, and why others weren't. */
export function MyPerformanceScreen() {
  const { theme } = useTheme();
  const { isLoading, hasFailed, isEmpty, dashData, historyData, startOfWeek, endOfWeek } =
    useMyPerformanceScreen();
  useHeaderRight();
  useBackToNativeBackHandler({ leaveActivity: true });

  if (isLoading) return <LoadingResult />;
  if (hasFailed) return <ErrorState fullpage />;
  if (isEmpty || !dashData || !historyData) return <EmptyResult />;
  return (
    <View style={[styles.page, { backgroundColor: theme.colors.background }]}>
      <ScrollView contentContainerStyle={styles.content}>
        <PeriodTitle start={write(startOfWeek)} end={write(endOfWeek)} />
        <PhotoPerformanceCard dashboard={dashData} history={historyData.history} />
        <PhotoAlertsCard problems={dashData.problems} />
        <LastPhotosAlertCard examples={dashData.examples} />
      </ScrollView>
      <Toast config={toastConfig} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { padding: Spacing.MEDIUM },
});
