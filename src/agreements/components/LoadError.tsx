import { useTranslation } from 'react-i18next';
import { StateWithButton } from '@/agreements/components/StateWithButton';
import { Resources } from '@/i18n/Resources';
import { ErrorState } from '@/ui/screenStates/ErrorState';

/** Shown in place of data that couldn't be loaded. */
export function LoadError({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation();
  return (
    <StateWithButton label={t(Resources.TRY_AGAIN)} onPress={onRetry}>
      <ErrorState />
    </StateWithButton>
  );
}
