import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';
import * as repository from '@/image_recognition/survey/repository/editResultWrites';
import { now } from '@/services/dates/now';

/**
 * Notes that the promoter has finished correcting; answers the time, or undefined if it couldn't be
 * stored.
 */
export async function markSurveyAsEdited(
  surveyId: string,
  surveyPk: string | null,
): Promise<string | undefined> {
  const editAt = now().toISOString();
  const isMarked = await repository.markSurveyAsEdited({ id: surveyId, editAt });
  const outcome = isMarked ? 'Survey marked as edited' : 'Error marking survey as edited';
  const details = stringifyForLog({ surveyPK: surveyPk, surveyID: surveyId, editAt });
  const log = auditLog([LoggerModules.IR_SYNC, LoggerModules.IR_EDITING_RESULTS]);
  const tell = isMarked ? log : log.error;
  tell(`${outcome} - SurveyPK: ${details}`);
  return isMarked ? editAt : undefined;
}
