import { ValidationStatus } from '@/image_recognition/state/enums/modules';
import type { CapturedModule } from '@/image_recognition/state/records/CapturedModule';
import { auditValidation } from '@/image_recognition/survey/prevalidation/auditValidation';
import { requestModuleJob } from '@/image_recognition/survey/prevalidation/requestModuleJob';
import { sendModulePhoto } from '@/image_recognition/survey/prevalidation/sendModulePhoto';
import { updateSignalModule } from '@/image_recognition/survey/prevalidation/updateSignalModule';

/**
 * Has the service check a module's photos. The module's record is changed in place, because other
 * work may change other fields of it at the same time.
 */
export async function validateModule(
  module: CapturedModule,
  surveyPk: string,
  abortSignal?: AbortSignal,
): Promise<void> {
  auditValidation(`Starting validation for module: ${module.id}`);
  const answer = await requestModuleJob({ module, abortSignal });
  if (abortSignal?.aborted) {
    auditValidation(`Aborted validation for module: ${module.id}`);
    return;
  }
  if ('errors' in answer) return;

  module.jobPk = answer.job.jobPk;
  let storedPhotos = 0;
  for (const upload of answer.uploads) {
    if (abortSignal?.aborted) break;
    if (await sendModulePhoto(surveyPk, module, upload, abortSignal)) storedPhotos++;
  }

  // The service judges a job only when it has all of its photos.
  if (storedPhotos === answer.uploads.length) {
    module.validationStatus = ValidationStatus.PROCESSING;
    module.metadata = { ...module.metadata, startedValidationTime: Date.now() };
    auditValidation(`Module is checking the image quality for: ${module.id} with response: true`);
  } else {
    module.validationStatus = ValidationStatus.UPLOAD_ERROR;
  }
  updateSignalModule(module);
}
