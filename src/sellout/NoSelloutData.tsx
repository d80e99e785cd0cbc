import { StyleSheet } from 'react-native';
import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { EmptyState } from '@/ui/screenStates/EmptyState';
import { Spacing } from '@/ui/theme/Spacing';

export function NoSelloutData() {
  const { t } = useTranslation();
  return (
    <EmptyState
      fullPage
      style={styles.sides}
      title={t(Resources.SMART_TASKS_EMPTY_STATE_TITLE)}
      description={t(Resources.SMART_TASKS_EMPTY_STATE_DESCRIPTION)}
    />
  );
}

const styles = StyleSheet.create({ sides: { paddingHorizontal: Spacing.MEDIUM } });
