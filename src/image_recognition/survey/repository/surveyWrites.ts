import { getRealm } from '@/database/getRealm';
import {
  ImageRecognitionSurveySchemaName,
  type NewSurveyRecord,
  type SyncErrorRecord,
} from '@/database/schemas/imageRecognition';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { SessionContext } from '@/image_recognition/state/enums/session';
import { auditRepositoryError } from '@/image_recognition/survey/repository/auditRepositoryError';
import {
  changeSurvey,
  type SurveyChanges,
} from '@/image_recognition/survey/repository/changeSurvey';
import { now } from '@/services/dates/now';

/** Stores a finished survey; false, after an audit line, when it couldn't be stored. */
export async function createSurvey(survey: NewSurveyRecord): Promise<boolean> {
  try {
    const realm = await getRealm();
    realm.write(() => realm.create(ImageRecognitionSurveySchemaName, survey));
    return true;
  } catch (error) {
    auditRepositoryError(`Error on saving survey - SurveyID: ${survey.id} - Error: ${error}`);
    return false;
  }
}

export async function updateSurveyPk({
  id,
  surveyPk,
}: {
  id: string;
  surveyPk: string | null | undefined;
}): Promise<boolean> {
  return !!surveyPk && changeSurvey(id, () => ({ surveyPk }));
}

export async function markSurveyAsSent({
  id,
  sentAt,
}: {
  id: string;
  sentAt: string;
}): Promise<boolean> {
  return !!sentAt && changeSurvey(id, () => ({ sentAt }));
}

export async function updateSurveyById(id: string, changes: SurveyChanges): Promise<boolean> {
  const isStored = await changeSurvey(id, () => changes);
  if (!isStored) {
    auditLog(LoggerModules.IR_REPOSITORY)(`Survey with ID: ${id} not found for update.`);
  }
  return isStored;
}

export async function addSurveySyncError(id: string, error: SyncErrorRecord): Promise<boolean> {
  try {
    const isStored = await changeSurvey(id, ({ syncErrors }) => ({
      syncErrors: [...syncErrors, error],
    }));
    if (!isStored) auditRepositoryError(`Survey with ID: ${id} not found for adding error.`);
    return isStored;
  } catch {
    return false;
  }
}

/** Notes that the sync gives the survey up. */
export async function setSurveyDeadLettered(
  id: string,
  traceContext: SessionContext = SessionContext.FOREGROUND,
): Promise<boolean> {
  const isStored = await changeSurvey(id, () => ({
    deadLettered: true,
    deadLetteredAt: now().toISOString(),
  }));
  if (!isStored) {
    auditRepositoryError(`Survey with ID: ${id} not found for dead lettering.`, traceContext);
  }
  return isStored;
}
