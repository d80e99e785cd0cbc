import type { SessionContext } from '@/image_recognition/state/enums/session';
import { isSurveyPkMocked } from '@/image_recognition/state/signals/sessionSignals';
import { auditRepositoryError } from '@/image_recognition/survey/repository/auditRepositoryError';
import {
  changeSurvey,
  type SurveyChanges,
} from '@/image_recognition/survey/repository/changeSurvey';
import { isDevMode } from '@/services/isDevMode';

export const markSurveyAsOpenedEditResult = ({
  id,
  ...changes
}: {
  id: string;
  openEditResultAt: string;
  methodVersion: number;
}): Promise<boolean> => stamp(id, changes, 'Error on marking survey as opened Edit Result screen');

export async function markSurveyAsEdited({
  id,
  editAt,
}: {
  id: string;
  editAt: string;
}): Promise<boolean> {
  return !!editAt && stamp(id, { editAt }, 'Error on marking survey as edited');
}

export const markSurveyAsSentEdit = ({
  id,
  sendEditAt,
  traceContext,
}: {
  id: string;
  sendEditAt: string;
  traceContext: SessionContext;
}): Promise<boolean> =>
  stamp(id, { sendEditAt }, 'Error on marking survey as sent edit', traceContext);

async function stamp(
  id: string,
  changes: SurveyChanges,
  failure: string,
  traceContext?: SessionContext,
): Promise<boolean> {
  // A developer's mocked key belongs to no stored survey.
  if (isDevMode && isSurveyPkMocked.get()) return false;
  try {
    return await changeSurvey(id, () => changes);
  } catch (error) {
    auditRepositoryError(`${failure} - SurveyID: ${id} - Error: ${error}`, traceContext);
    return false;
  }
}
