import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/ui/components/buttons/ButtonVariants';
import { Spacing } from '@/ui/theme/Spacing';

interface StateWithButtonProps {
  /** The view shown in place of the data. */
  children: ReactNode;
  label: string;
  onPress: () => void;
}

/** Explains why there are no data, with a button that leads on. */
export function StateWithButton({ children, label, onPress }: StateWithButtonProps) {
  return (
    <View style={styles.container}>
      {children}
      <PrimaryButton fill="outline" onPress={onPress}>
        {label}
      </PrimaryButton>
    </View>
  );
}

const styles = StyleSheet.create({
  container: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.LARGE,
    padding: Spacing.MEDIUM,
  },
});
