import type { IRParams } from '@/image_recognition/state/records/IRParams';
import { irParams } from '@/image_recognition/state/signals/sessionSignals';

interface SurveyField {
  surveyId: number | string;
  surveyKey?: string;
  idField: number | string;
}

/**
 * The folder of a survey item while it is photographed; of the current one, unless a field is given.
 * The current one's belongs to its category and its user, too: on a shared phone the next user can
 * have an item with the same numbers.
 */
export function mountSurveyModuleFolderName(field?: SurveyField): string {
  if (field) return clean([field.surveyId, field.surveyKey, field.idField].join('-'));
  const params = irParams.get();
  return [mountFormerModuleFolderName(), ...(params ? getOwner(params) : [])].join('-');
}

/** The current item's folder in former versions of the app, for any category and user. */
export function mountFormerModuleFolderName(): string {
  const params = irParams.get();
  if (!params) return 'invalid-survey';
  return mountSurveyModuleFolderName({ ...params, idField: params.id_field });
}

const getOwner = ({ groupId, tenant, userName }: IRParams): string[] =>
  [groupId, tenant?.toLowerCase(), userName]
    .filter((piece) => piece !== undefined)
    // Image views would end or change a photo's address at some of these.
    .map((piece) => clean(`${piece}`).replace(/[#?%]/g, '-'));

const clean = (name: string) => name.replace(/[/|]/g, '-');
