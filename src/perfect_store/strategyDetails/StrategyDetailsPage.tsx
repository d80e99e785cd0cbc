import type { ComponentProps, ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { formatDatetime } from '@/perfect_store/strategyDetails/score/formatDatetime';
import { LastStoreUpdateHeader } from '@/ui/components/LastStoreUpdateHeader';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';

interface StrategyDetailsPageProps {
  posName: string;
  lastUpdateAt: Date;
  refreshControl: ComponentProps<typeof ScrollView>['refreshControl'];
  children: ReactNode;
}

/** The page for both kinds of strategies: shop, time of the last update, and pull to refresh. */
export const StrategyDetailsPage = ({
  posName,
  lastUpdateAt,
  refreshControl,
  children,
}: StrategyDetailsPageProps) => (
  <SafeAreaView edges={['left', 'right', 'bottom']} style={styles.page}>
    <ScrollView contentContainerStyle={styles.content} refreshControl={refreshControl}>
      <LastStoreUpdateHeader
        title={posName}
        date={formatDatetime(lastUpdateAt)}
        style={styles.header}
      />
      {children}
    </ScrollView>
  </SafeAreaView>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Color.BLACK_50 },
  content: { paddingTop: Spacing.LARGE, paddingHorizontal: Spacing.MEDIUM },
  header: { marginBottom: Spacing.MEDIUM },
});
