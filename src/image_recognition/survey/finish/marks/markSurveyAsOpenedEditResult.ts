import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';
import { isSurveyPkMocked } from '@/image_recognition/state/signals/sessionSignals';
import * as repository from '@/image_recognition/survey/repository/editResultWrites';
import { now } from '@/services/dates/now';
import { isDevMode } from '@/services/isDevMode';

/** Notes that the promoter has opened the survey's result. */
export async function markSurveyAsOpenedEditResult(
  surveyId: string,
  surveyPk: string | null,
  methodVersion: number,
): Promise<void> {
  if (isDevMode && isSurveyPkMocked.get()) return;
  const openEditResultAt = now().toISOString();
  const isMarked = await repository.markSurveyAsOpenedEditResult({
    id: surveyId,
    openEditResultAt,
    methodVersion,
  });
  const outcome = isMarked
    ? 'Survey marked as opened for edit result successfully'
    : 'Error marking survey as opened for edit result';
  const log = auditLog([LoggerModules.IR_SYNC, LoggerModules.IR_EDITING_RESULTS]);
  const tell = isMarked ? log : log.error;
  tell(`${outcome}: ${stringifyForLog({ surveyPk, surveyId, methodVersion, openEditResultAt })}`);
}
