import { ResultLevel } from '@/image_recognition/state/enums/results';
import { irParams, userParams } from '@/image_recognition/state/signals/sessionSignals';

/** What the promoter may do with the results of the open form. */
export function checkFormResultLevel(): ResultLevel {
  const params = irParams.get();
  const rights = userParams.get();
  if (!params || !rights) return ResultLevel.VALID;

  const isIn = (forms?: number[]) => !!forms?.includes(params.formId);
  const isOpenByProfile = isIn(rights.formsToOpenResultsByProfile);
  if (isIn(rights.canEditResults) || (rights.isEditResultsEnabled && isOpenByProfile)) {
    return ResultLevel.EDIT;
  }
  if (isIn(rights.canViewResults) || (rights.isViewResultsEnabled && isOpenByProfile)) {
    return ResultLevel.VIEW;
  }
  return ResultLevel.VALID;
}
