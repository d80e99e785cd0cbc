import type { CapturedModule } from '@/image_recognition/state/records/CapturedModule';
import { countModuleStatuses } from '@/image_recognition/validation/finish/countModuleStatuses';

export interface SheetSituation {
  isConnected: boolean;
  modules: Pick<CapturedModule, 'validationStatus'>[];
}

/** Counts the modules that aren't approved. */
export function countPhotoProblems(modules: SheetSituation['modules']) {
  const { pending, processing, uploadError, rejected } = countModuleStatuses(modules);
  return { pending: pending + processing, uploadErrors: uploadError, rejected };
}
