import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { EmptyState } from '@/ui/screenStates/EmptyState';

export function NoSelloutData() {
  const { t } = useTranslation();
  return (
    <EmptyState
      fullPage
      title={t(Resources.SMART_TASKS_EMPTY_STATE_TITLE)}
      description={t(Resources.SMART_TASKS_EMPTY_STATE_DESCRIPTION)}
    />
  );
}
