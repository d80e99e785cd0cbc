import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Spacing } from '@/ui/theme/Spacing';

interface HeaderProps {
  children: ReactNode;
}

export const Header = ({ children }: HeaderProps) => <View style={styles.header}>{children}</View>;

const styles = StyleSheet.create({ header: { padding: Spacing.MEDIUM } });
