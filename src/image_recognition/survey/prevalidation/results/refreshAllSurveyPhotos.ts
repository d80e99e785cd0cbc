import { ValidationStatus } from '@/image_recognition/state/enums/modules';
import type { CapturedModule } from '@/image_recognition/state/records/CapturedModule';
import { cameraPhotoModules } from '@/image_recognition/state/signals/sessionSignals';
import { auditValidation } from '@/image_recognition/survey/prevalidation/auditValidation';
import { requestPreProcessResult } from '@/image_recognition/survey/prevalidation/results/requestPreProcessResult';
import { validationMarks } from '@/image_recognition/survey/prevalidation/validationMarks';
import { getErrorMessage } from '@/services/getErrorMessage';

/** Asks for the verdicts on these modules, or on all that wait for one. */
export async function refreshAllSurveyPhotos(modules?: CapturedModule[]): Promise<void> {
  if (validationMarks.isRefreshRunning) {
    auditValidation('RefreshAllSurveyPhotos is already running. Skipping');
    return;
  }
  auditValidation('Starting to refresh all photos quality status');
  validationMarks.isRefreshRunning = true;
  try {
    const jobs = (modules ?? getWaitingModules()).flatMap(({ jobPk }) => jobPk ?? []);
    for (const jobPk of jobs) await requestPreProcessResult({ jobPk });
    auditValidation(jobs.length > 0 ? 'All Survey Photos refreshed' : 'No modules to refresh');
  } catch (error) {
    auditValidation.error(`Error on refreshAllSurveyPhotos - ${getErrorMessage(error)}`);
  } finally {
    validationMarks.isRefreshRunning = false;
  }
}

const getWaitingModules = () =>
  cameraPhotoModules
    .get()
    .filter(({ validationStatus }) => validationStatus === ValidationStatus.PROCESSING);
