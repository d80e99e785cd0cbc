import { useCallback } from 'react';
import { useNetworkManager } from '@/image_recognition/hooks/useNetworkManager';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { irParams } from '@/image_recognition/state/signals/sessionSignals';
import { useOnSurveyChangeSubscription } from '@/image_recognition/survey/prevalidation/useOnSurveyChangeSubscription';
import { useValidateSurvey } from '@/image_recognition/survey/prevalidation/validationHooks';
import { configureSurveyPkAndModuleAlert } from '@/image_recognition/survey/setup/configureSurveyPkAndModuleAlert';
import { getValidationNeeds } from '@/image_recognition/validation/pipeline/getValidationNeeds';
import { useLatest } from '@/ui/hooks/useLatest';

/** Starts every step of the photos' validation that is possible and not yet running. */
export function useSetUpValidation() {
  const { isOnline } = useNetworkManager();
  const latestIsOnline = useLatest(isOnline);
  const { startValidation } = useValidateSurvey();
  const { startSubscription } = useOnSurveyChangeSubscription();

  const getNeeds = useCallback(() => getValidationNeeds(latestIsOnline.current), [latestIsOnline]);

  const setUpValidation = useCallback(async (): Promise<void> => {
    const params = irParams.get();
    if (params && getNeeds().canConfigure) {
      const auditModule = LoggerModules.IR_PHOTO_VALIDATION;
      await configureSurveyPkAndModuleAlert({ params, auditModule });
    }
    // Read again, because the survey may have just got its key.
    const { canValidate, canSubscribe } = getNeeds();
    if (canValidate) void startValidation();
    if (canSubscribe) startSubscription();
  }, [getNeeds, startSubscription, startValidation]);

  return { isOnline, getNeeds, setUpValidation };
}
