import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Spacing } from '@/ui/theme/Spacing';

export function DashboardRow({ children }: { children?: ReactNode }) {
  return (
    <View testID="dashboard-row-wrapper">
      <View testID="dashboard-row-view" style={styles.row}>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ row: { marginHorizontal: Spacing.MEDIUM } });
