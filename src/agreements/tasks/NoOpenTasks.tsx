import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { goBackOrLeave } from '@/services/navigation/goBackOrLeave';
import { EmptyState } from '@/ui/screenStates/EmptyState';
import { StateWithButton } from '@/ui/screenStates/StateWithButton';

/** Shown in place of tasks when there are none, with a way back. */
export function NoOpenTasks() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  return (
    <StateWithButton label={t(Resources.BACK)} onPress={() => goBackOrLeave(navigation)}>
      <EmptyState
        title={t(Resources.RI_SURVEY_WARNING_TITLE)}
        description={t(Resources.COMMERCIAL_AGREEMENTS_NO_OPEN_TASKS)}
      />
    </StateWithButton>
  );
}
