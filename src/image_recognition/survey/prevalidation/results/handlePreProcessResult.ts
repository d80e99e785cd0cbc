import { MixPanelEvents } from '@/image_recognition/state/analytics/MixPanelEvents';
import { trackIREvent } from '@/image_recognition/state/analytics/trackIREvent';
import { ValidationProblems, ValidationStatus } from '@/image_recognition/state/enums/modules';
import { onNextTick } from '@/image_recognition/state/signals/onNextTick';
import { cameraPhotoModules } from '@/image_recognition/state/signals/sessionSignals';
import type { PreProcessResult } from '@/image_recognition/survey/graphql/documents/getPreProcessResultDocument';
import { JobStatus } from '@/image_recognition/survey/preprocess/JobStatus';
import { auditValidation } from '@/image_recognition/survey/prevalidation/auditValidation';
import { updateSignalModule } from '@/image_recognition/survey/prevalidation/updateSignalModule';

const { PHOTO_VALIDATION, PHOTO_VALIDATION_RESULT } = MixPanelEvents;

/** Approves or rejects the module whose photos the service has looked at. */
export function handlePreProcessResult({ jobPk, status, problems }: PreProcessResult): void {
  const module = cameraPhotoModules
    .get()
    .find((one) => one.jobPk === jobPk && one.validationStatus === ValidationStatus.PROCESSING);
  if (!module) {
    auditValidation.error(`No module found with jobPk: ${jobPk} for onSurveyChanges result`);
    return;
  }

  const { startedValidationTime, cameraLensType } = module.metadata ?? {};
  const track = (eventName: MixPanelEvents, properties: Record<string, unknown>) =>
    trackIREvent({
      eventName,
      properties: { ...properties, RI_CameraLensType: cameraLensType },
    });
  if (startedValidationTime) {
    const seconds = (Date.now() - startedValidationTime) / 1000;
    track(PHOTO_VALIDATION, { RI_duration_in_seconds: seconds.toFixed(2) });
  }

  switch (status) {
    case JobStatus.AUTO_IGNORED:
      module.validationProblems = (problems ?? []).map(parseProblem);
      module.validationStatus = ValidationStatus.REJECTED;
      track(PHOTO_VALIDATION_RESULT, {
        RI_status: 'Reprovado',
        RI_problems: module.validationProblems,
      });
      break;
    case JobStatus.PROCESSING:
      module.validationStatus = ValidationStatus.APPROVED;
      track(PHOTO_VALIDATION_RESULT, { RI_status: 'Aprovado' });
      break;
    default:
      auditValidation.error(
        `Unexpected status: ${status} for jobPk: ${jobPk}. Aborting pre-process result handling.`,
      );
      return;
  }
  onNextTick(() => updateSignalModule(module));
}

const parseProblem = (text: string): ValidationProblems | undefined =>
  Object.values(ValidationProblems).find((problem) => problem === text);
