import { useTranslation } from 'react-i18next';
import { ActivityIndicator } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { DualActionError } from '@/image_recognition/components/DualActionError';
import { usePhotoValidationErrorScreen } from '@/image_recognition/validation/error/usePhotoValidationErrorScreen';
import { FinishSurveyErrors } from '@/image_recognition/validation/finish/FinishSurveyErrors';
import { WaitingResult } from '@/ui/components/results/Result';
import { useBackToNativeBackHandler } from '@/ui/hooks/useBackToNativeBackHandler';
import { CellularWarning } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';

/** Shown when a survey has no result. The promoter can try again or go on without one. */
export function PhotoValidationErrorScreen() {
  const { t } = useTranslation();
  const { isLoading, errorType, abortButtonConfig, retryButtonConfig } =
    usePhotoValidationErrorScreen();
  // The screen below would look for photos that have been moved.
  useBackToNativeBackHandler({ blockBackNavigation: true });

  if (isLoading) {
    return (
      <WaitingResult
        fullpage
        title={t(Resources.WAIT)}
        description={t(Resources.RI_PROCESSING_RESULT)}
        Icon={<ActivityIndicator size={48} color={Color.WHITE} />}
        style={{ container: { backgroundColor: Color.BLACK_50 } }}
      />
    );
  }
  return (
    <DualActionError
      title={t(Resources.RI_PHOTO_VALIDATION_ERROR_TITLE)}
      // After a fatal error the photos may be lost, so the text mustn't say that they are saved.
      description={t(
        errorType === FinishSurveyErrors.FATAL_ERROR
          ? Resources.APPLICATION_UNEXPECTED_ERROR
          : Resources.RI_PHOTO_VALIDATION_ERROR_DESCRIPTION,
      )}
      customScreenIcon={<CellularWarning />}
      abortMessage={t(Resources.RI_CONTINUE_NO_CHECK_QUALITY)}
      retryMessage={t(Resources.TRY_AGAIN)}
      onAbort={abortButtonConfig.onPress}
      onRetry={retryButtonConfig.onPress}
      customRetryConfig={retryButtonConfig}
    />
  );
}
