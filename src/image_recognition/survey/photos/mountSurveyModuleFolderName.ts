import type { IRParams } from '@/image_recognition/state/records/IRParams';
import { irParams } from '@/image_recognition/state/signals/sessionSignals';

interface SurveyField {
  surveyId: number | string;
  surveyKey?: string;
  idField: number | string;
}

/**
 * The name of the folder that holds a survey item's photos until the survey is finished; without a
 * field, that of the current item. That name also holds the category and the user, because the next
 * user of a shared phone can have an item with the same numbers.
 */
export function mountSurveyModuleFolderName(field?: SurveyField): string {
  if (field) return clean([field.surveyId, field.surveyKey, field.idField].join('-'));
  const params = irParams.get();
  return [mountFormerModuleFolderName(), ...(params ? getOwner(params) : [])].join('-');
}

/**
 * The name of the current item's folder in earlier versions of the app, without category and user.
 */
export function mountFormerModuleFolderName(): string {
  const params = irParams.get();
  if (!params) return 'invalid-survey';
  return mountSurveyModuleFolderName({ ...params, idField: params.id_field });
}

const getOwner = ({ groupId, tenant, userName }: IRParams): string[] =>
  [groupId, tenant?.toLowerCase(), userName]
    .filter((piece) => piece !== undefined)
    // In an address these characters have a meaning, so image views wouldn't find the photo.
    .map((piece) => clean(`${piece}`).replace(/[#?%]/g, '-'));

const clean = (name: string) => name.replace(/[/|]/g, '-');
