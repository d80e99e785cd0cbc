import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { PrimaryButton } from '@/ui/components/buttons/ButtonVariants';
import { ErrorState } from '@/ui/screenStates/ErrorState';
import { Spacing } from '@/ui/theme/Spacing';

/** In the place of what couldn't be loaded. */
export function LoadError({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation();
  return (
    <View style={styles.container}>
      <ErrorState />
      <PrimaryButton fill="outline" onPress={onRetry}>
        {t(Resources.TRY_AGAIN)}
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
