import { ValidationStatus } from '@/image_recognition/state/enums/modules';
import type { CapturedModule } from '@/image_recognition/state/records/CapturedModule';

/** Counts the modules in each state. */
export function countModuleStatuses(modules: Pick<CapturedModule, 'validationStatus'>[]) {
  const count = (...statuses: ValidationStatus[]) =>
    modules.filter(({ validationStatus }) => statuses.includes(validationStatus)).length;
  return {
    approved: count(ValidationStatus.APPROVED),
    rejected: count(ValidationStatus.REJECTED),
    processing: count(ValidationStatus.PROCESSING, ValidationStatus.UPLOADING),
    pending: count(ValidationStatus.NOT_PROCESSED),
    uploadError: count(ValidationStatus.UPLOAD_ERROR),
  };
}
