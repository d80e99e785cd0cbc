import { ValidationStatus } from '@/image_recognition/state/enums/modules';
import type { CapturedModule } from '@/image_recognition/state/records/CapturedModule';
import {
  cameraPhotoModules,
  currentSurveyPk,
  workForegroundAbortControllerSignal,
} from '@/image_recognition/state/signals/sessionSignals';
import { auditValidation } from '@/image_recognition/survey/prevalidation/auditValidation';
import { validateModule } from '@/image_recognition/survey/prevalidation/validateModule';
import { validationMarks } from '@/image_recognition/survey/prevalidation/validationMarks';
import { getErrorMessage } from '@/services/getErrorMessage';

const MAX_ATTEMPTS = 3;

/** Sends the modules that the service hasn't got yet, and tries again with what is left. */
export async function startValidation(attempt = 1): Promise<void> {
  const abortSignal = workForegroundAbortControllerSignal.get()?.signal;
  const surveyPk = currentSurveyPk.get();
  const pass = `survey: ${surveyPk} - attempt: ${attempt}`;
  const stop = (message: string, tell: (message: string) => void = auditValidation) => {
    tell(message);
    validationMarks.isValidationRunning = false;
  };

  if (attempt > MAX_ATTEMPTS)
    return stop('Max attempts reached. Stopping validation', auditValidation.error);
  if (!surveyPk) {
    return stop(
      `${surveyPk} - No SurveyPK found for validation attempt: ${attempt} - stopping validation`,
      auditValidation.error,
    );
  }
  if (abortSignal?.aborted) return stop(`Validation process aborted for ${pass}`);
  if (validationMarks.isValidationRunning) {
    auditValidation(`Survey validation already running. Skipping validation for ${pass}`);
    return;
  }

  validationMarks.isValidationRunning = true;
  auditValidation(`Starting validation for ${pass}`);
  try {
    const modules = cameraPhotoModules.get().filter(isToBeSent);
    if (modules.length === 0) return stop(`No modules to send to validation for ${pass}`);
    for (const module of modules) {
      if (abortSignal?.aborted) break;
      // The promoter may have deleted the module, or photographed it again, while others were sent.
      if (!cameraPhotoModules.get().some(({ id }) => id === module.id)) continue;
      await validateModule(module, surveyPk, abortSignal);
    }
    stop(`Photos sent and waiting for validation data for ${pass}`);
    void startValidation(attempt + 1);
  } catch (error) {
    stop(`Error on executeValidationForModule - ${getErrorMessage(error)}`, auditValidation.error);
  }
}

const isToBeSent = ({ validationStatus }: CapturedModule) =>
  validationStatus === ValidationStatus.NOT_PROCESSED ||
  validationStatus === ValidationStatus.UPLOAD_ERROR;
