import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { SessionContext } from '@/image_recognition/state/enums/session';
import * as repository from '@/image_recognition/survey/repository/surveyWrites';
import { now } from '@/services/dates/now';

/** Takes a survey off the list of those that wait to be sent. */
export async function markSurveyAsSent(
  surveyId: string,
  surveyPk: string | null,
  traceContext: SessionContext = SessionContext.FOREGROUND,
): Promise<void> {
  const isMarked = await repository.markSurveyAsSent({
    id: surveyId,
    sentAt: now().toISOString(),
  });
  const survey = `SurveyPK: ${surveyPk} - SurveyID: ${surveyId}`;
  const log = auditLog([LoggerModules.IR_SYNC, LoggerModules.IR_MARK_SURVEY_AS_SENT], traceContext);
  const tell = isMarked ? log : log.error;
  tell(
    isMarked
      ? `Finished mark survey as sent for ${survey}`
      : `Error on marking survey as sent for ${survey} - Reason: Repository without result`,
  );
}
