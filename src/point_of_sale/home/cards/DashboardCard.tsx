import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Card } from '@/ui/components/cards/Card';

/** A card without the usual margin below it. */
export function DashboardCard({ children }: { children?: ReactNode }) {
  return <Card style={styles.card}>{children}</Card>;
}

const styles = StyleSheet.create({ card: { marginBottom: 0 } });
