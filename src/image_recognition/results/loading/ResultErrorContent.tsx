import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { DualActionError } from '@/image_recognition/components/DualActionError';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';

interface ResultErrorContentProps {
  onContinue: (contentName: string) => void;
  onRetry: () => void;
}

export function ResultErrorContent({ onContinue, onRetry }: ResultErrorContentProps) {
  const { t } = useTranslation();
  useEffect(() => auditLog([LoggerModules.IR_EDITING_RESULTS])('Result Error Content opened'), []);

  return (
    <DualActionError
      title={t(Resources.RI_CONNECTION_PROBLEMS)}
      description={t(Resources.RI_IMAGE_RECOGNITION_ERROR)}
      retryMessage={t(Resources.TRY_AGAIN)}
      abortMessage={t(Resources.RI_CONTINUE_NO_CHECK_QUALITY)}
      onRetry={onRetry}
      onAbort={() => onContinue('ResultErrorScreen')}
    />
  );
}
