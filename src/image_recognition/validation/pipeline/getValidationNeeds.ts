import { ValidationStatus } from '@/image_recognition/state/enums/modules';
import {
  cameraPhotoModules,
  currentSurveyPk,
  irParams,
} from '@/image_recognition/state/signals/sessionSignals';
import { validationMarks } from '@/image_recognition/survey/prevalidation/validationMarks';

/** Which steps towards the service's verdict on the photos are possible now. */
export function getValidationNeeds(isOnline: boolean) {
  const hasKey = isOnline && !!currentSurveyPk.get();
  const has = (status: ValidationStatus) =>
    cameraPhotoModules.get().some(({ validationStatus }) => validationStatus === status);
  const { isValidationRunning, isSubscriptionRunning, isRefreshRunning } = validationMarks;
  return {
    canConfigure: isOnline && !currentSurveyPk.get() && !!irParams.get(),
    canValidate: hasKey && !isValidationRunning && has(ValidationStatus.NOT_PROCESSED),
    canSubscribe: hasKey && !isSubscriptionRunning,
    canRefresh: hasKey && !isRefreshRunning && has(ValidationStatus.PROCESSING),
  };
}
