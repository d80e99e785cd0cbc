import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { ErrorState } from '@/ui/screenStates/ErrorState';
import { NoConnectionState } from '@/ui/screenStates/NoConnectionState';
import { StateWithButton } from '@/ui/screenStates/StateWithButton';

interface LoadErrorProps {
  isOffline?: boolean;
  onRetry: () => void;
}

/** Shown in place of data that couldn't be loaded. */
export function LoadError({ isOffline, onRetry }: LoadErrorProps) {
  const { t } = useTranslation();
  return (
    <StateWithButton label={t(Resources.TRY_AGAIN)} onPress={onRetry}>
      {isOffline ? <NoConnectionState /> : <ErrorState />}
    </StateWithButton>
  );
}
