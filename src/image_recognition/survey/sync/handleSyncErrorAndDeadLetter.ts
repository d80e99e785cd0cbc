import { InstanaCustomEvents } from '@/image_recognition/state/analytics/InstanaCustomEvents';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { SessionContext } from '@/image_recognition/state/enums/session';
import { getSurvey } from '@/image_recognition/survey/repository/surveyQueries';
import {
  addSurveySyncError,
  setSurveyDeadLettered,
} from '@/image_recognition/survey/repository/surveyWrites';
import { Instana } from '@/platform/monitoring/Instana';
import { now } from '@/services/dates/now';
import { getErrorMessage } from '@/services/getErrorMessage';

const MAX_SYNC_ERRORS = 10;

/**
 * Records that a survey couldn't be sent; after the tenth time the sync gives the survey up. Don't
 * call this when the connection was cut (`watchConnection`): that isn't the survey's fault.
 */
export async function handleSyncErrorAndDeadLetter(
  surveyId: string,
  error: string,
  traceContext: SessionContext = SessionContext.FOREGROUND,
): Promise<void> {
  if (!surveyId || !error) {
    logError('Invalid input: surveyId or error is missing', traceContext);
    return;
  }
  try {
    await recordSyncError(surveyId, error, traceContext);
  } catch (failure) {
    logError(
      `Exception handling sync error for SurveyID: ${surveyId} - ${getErrorMessage(failure)}`,
      traceContext,
    );
  } finally {
    logInfo(`Finished processing sync error for SurveyID: ${surveyId}`, traceContext);
  }
}

async function recordSyncError(
  surveyId: string,
  message: string,
  traceContext: SessionContext,
): Promise<void> {
  const survey = await getSurvey(surveyId);
  if (!survey) {
    logError(`Survey with ID: ${surveyId} not found`, traceContext);
    return;
  }
  if (survey.deadLettered) {
    logInfo(`Survey with ID: ${surveyId} is already dead lettered`, traceContext);
    return;
  }

  const errorCount = survey.syncErrors.length;
  logInfo(
    `Adding sync error for SurveyID: ${surveyId}. Existing errors: ${errorCount}`,
    traceContext,
  );
  if (!(await addSurveySyncError(surveyId, { message, createdAt: now().toISOString() }))) {
    logError(`Failed to add sync error for SurveyID: ${surveyId}`, traceContext);
    return;
  }
  if (errorCount + 1 >= MAX_SYNC_ERRORS) {
    await deadLetter(surveyId, survey.surveyPk, traceContext);
  }
}

async function deadLetter(
  surveyId: string,
  surveyPk: string | null,
  traceContext: SessionContext,
): Promise<void> {
  const isDeadLettered = await setSurveyDeadLettered(surveyId, traceContext);
  logError(`Dead lettering Survey ID: ${surveyId} | SurveyPK: ${surveyPk}`, traceContext);
  if (isDeadLettered) {
    Instana.reportEvent(InstanaCustomEvents.SURVEY_DEAD_LETTERED, {
      meta: { surveyId, surveyPk: surveyPk || 'N/A' },
    });
  }
}

const modules = [LoggerModules.IR_SYNC, LoggerModules.IR_SYNC_ERROR_HANDLING];

const logInfo = (message: string, traceContext: SessionContext) =>
  auditLog(modules, traceContext).info(message);

const logError = (message: string, traceContext: SessionContext) =>
  auditLog(modules, traceContext).error(message);
