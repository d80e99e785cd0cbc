import { irParams } from '@/image_recognition/state/signals/sessionSignals';

interface SurveyField {
  surveyId: number | string;
  surveyKey?: string;
  idField: number | string;
}

/** The folder of a survey item while it is photographed; of the current one, unless one is given. */
export function mountSurveyModuleFolderName(field = getCurrentField()): string {
  if (!field) return 'invalid-survey';
  return [field.surveyId, field.surveyKey, field.idField].join('-').replace(/[/|]/g, '-');
}

function getCurrentField(): SurveyField | undefined {
  const params = irParams.get();
  return params ? { ...params, idField: params.id_field } : undefined;
}
