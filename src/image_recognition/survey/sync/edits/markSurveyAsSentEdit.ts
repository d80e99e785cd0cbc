import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';
import { SessionContext } from '@/image_recognition/state/enums/session';
import * as repository from '@/image_recognition/survey/repository/editResultWrites';
import { now } from '@/services/dates/now';

/** Takes a survey off the list of pending corrections. */
export async function markSurveyAsSentEdit(
  surveyId: string,
  traceContext: SessionContext = SessionContext.FOREGROUND,
): Promise<void> {
  const sendEditAt = now().toISOString();
  const isMarked = await repository.markSurveyAsSentEdit({
    id: surveyId,
    sendEditAt,
    traceContext,
  });
  const outcome = isMarked
    ? 'Successfully marked survey as sent edit'
    : 'Error marking survey as sent edit';
  const log = auditLog([LoggerModules.IR_SYNC, LoggerModules.IR_EDITING_RESULTS], traceContext);
  const tell = isMarked ? log : log.error;
  tell(`${outcome} for survey ID: ${stringifyForLog({ surveyId, sendEditAt })}`);
}
