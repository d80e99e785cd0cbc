import type { SurveyRecord } from '@/database/schemas/imageRecognition';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { ResultLevel } from '@/image_recognition/state/enums/results';
import { SessionContext } from '@/image_recognition/state/enums/session';
import { getSurveyProcessResult } from '@/image_recognition/survey/graphql/documents/getSurveyProcessResult';
import { query } from '@/image_recognition/survey/graphql/query';

/**
 * Whether a survey that the service received earlier counts as processed. If the promoter may
 * correct the result, there has to be one.
 */
export async function checkSurvey(
  survey: SurveyRecord,
  traceContext: SessionContext = SessionContext.FOREGROUND,
  /** The tenant that has to be logged in; by default any. */
  tenant?: string,
): Promise<boolean> {
  const { surveyPk, itemId, itemType, resultLevel } = survey;
  const log = auditLog([LoggerModules.IR_SYNC, LoggerModules.IR_CHECK_SURVEY], traceContext);
  const subject = `for SurveyPK: ${surveyPk}`;

  if (resultLevel !== ResultLevel.EDIT) {
    log.info(`Already processed and without result edition. Marking as Sent! ${subject}`);
    return true;
  }
  const { data } = await query({
    document: getSurveyProcessResult,
    variables: { surveyPk: surveyPk ?? '', itemId, itemType },
    tenant,
  });
  if (!data.getSurveyProcessResult) {
    log.info(`Not processed yet! ${subject}`);
    return false;
  }
  log(`Process survey was successfully ${subject}`);
  return true;
}
