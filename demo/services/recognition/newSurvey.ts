import type { CreateSurveyVariables } from '@/image_recognition/survey/graphql/documents/createSurveyDocument';

/** A survey that the service doesn't know yet; its key will be "demo-u1". */
export const newSurvey: CreateSurveyVariables = {
  surveyUid: 'u1',
  environmentId: 12,
  formId: 3,
  posId: 7,
  tenant: 'demo',
  userId: 34,
  userName: 'ana',
  waitConfirmation: true,
};
