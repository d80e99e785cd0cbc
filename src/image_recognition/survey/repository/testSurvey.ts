import type { NewSurveyRecord } from '@/database/schemas/imageRecognition';

/** For tests: a survey as it is stored when the promoter finishes it, without photos. */
export const testSurvey = (
  changes: Partial<NewSurveyRecord> & { id: string },
): NewSurveyRecord => ({
  surveyUid: 'uid',
  applicationId: '12/5/0',
  waitConfirmation: true,
  environmentId: 1,
  formId: 1,
  posId: 7,
  tenant: 'acme',
  userId: 3,
  userName: 'ana',
  itemType: 'shelf',
  appVersion: '',
  resultLevel: 'EDIT',
  ...changes,
});
