import type { SurveyRecord } from '@/database/schemas/imageRecognition';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { SessionContext } from '@/image_recognition/state/enums/session';
import { unmountApplicationId } from '@/image_recognition/survey/repository/surveyIds';
import { getSurveyByApplicationIdStartingWithAndSurveyPk } from '@/image_recognition/survey/repository/surveyQueries';
import { updateSurveyPk } from '@/image_recognition/survey/repository/surveyWrites';
import { executeCreateSurveyRequest } from '@/image_recognition/survey/setup/executeCreateSurveyRequest';

/**
 * Answers the key of a stored survey. A survey that was finished without a key gets one here, both
 * in the store and in the given record. Fails when the service gives no key.
 */
export async function createSurvey(
  survey: SurveyRecord,
  traceContext: SessionContext = SessionContext.FOREGROUND,
): Promise<string> {
  const log = auditLog([LoggerModules.IR_SYNC, LoggerModules.IR_CREATE_SURVEY_PK], traceContext);
  if (survey.surveyPk) {
    log(`SurveyPK already exists - SurveyPK: ${survey.surveyPk}`);
    return survey.surveyPk;
  }

  const failure = `Failed to create SurveyPK for SurveyID: ${survey.id}`;
  try {
    const sharedPk = await getKeyOfOtherCategory(survey, traceContext);
    if (sharedPk) log(`SurveyPK already exists on multicategory survey - SurveyPK: ${sharedPk}`);
    const surveyPk = sharedPk ?? (await requestSurveyPk(survey, traceContext));
    if (!surveyPk) {
      log.error(`${failure} - No response received`);
      throw new Error('No response received');
    }

    await updateSurveyPk({ id: survey.id, surveyPk });
    survey.surveyPk = surveyPk;
    if (!sharedPk) log(`Created SurveyPK: ${surveyPk} - SurveyID: ${survey.id}`);
    return surveyPk;
  } catch (error) {
    log.error(`${failure} - Error: ${error}`);
    throw new Error('Failed to create survey PK');
  }
}

/** All categories of one host survey share one key. */
async function getKeyOfOtherCategory(
  { applicationId, userName }: SurveyRecord,
  traceContext: SessionContext,
): Promise<string | null | undefined> {
  if (!applicationId || !unmountApplicationId(applicationId)?.id) return undefined;
  // The id stays a text: as a number, a long id or one with leading zeros would be another
  // survey's.
  const [hostSurveyId] = applicationId.split('/');
  const other = await getSurveyByApplicationIdStartingWithAndSurveyPk(
    hostSurveyId,
    userName,
    traceContext,
  );
  return other?.surveyPk;
}

async function requestSurveyPk(
  survey: SurveyRecord,
  traceContext: SessionContext,
): Promise<string | null | undefined> {
  const { surveyUid, environmentId, formId, posId, tenant, userId, userName, waitConfirmation } =
    survey;
  const answer = await executeCreateSurveyRequest(
    { surveyUid, environmentId, formId, posId, tenant, userId, userName, waitConfirmation },
    undefined,
    traceContext,
    tenant,
  );
  return answer?.createSurvey;
}
