import type { IRParams } from '@/image_recognition/state/records/IRParams';

/** What the recognition service has to know of a survey to give it a key. */
export interface NewSurvey {
  surveyUid: string;
  environmentId: number;
  formId: number;
  posId: number;
  tenant: string;
  userId: number;
  userName: string;
  waitConfirmation: boolean;
}

/** The survey that was opened with these launch parameters. */
export const getNewSurvey = (
  { environmentId, formId, pointOfSaleId, tenant, userId, userName }: IRParams,
  surveyUid: string,
): NewSurvey => ({
  surveyUid,
  environmentId,
  formId,
  posId: pointOfSaleId,
  tenant,
  userId,
  userName,
  waitConfirmation: true,
});
