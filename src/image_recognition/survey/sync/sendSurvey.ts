import type { SurveyRecord } from '@/database/schemas/imageRecognition';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';
import { SessionContext } from '@/image_recognition/state/enums/session';
import { markSurveyAsSent } from '@/image_recognition/survey/finish/marks/markSurveyAsSent';
import { processSurvey } from '@/image_recognition/survey/finish/process/processSurvey';
import { createSurvey } from '@/image_recognition/survey/setup/createSurvey';
import { cleanSentSurveyPhotos } from '@/image_recognition/survey/photos/cleanSentSurveyPhotos';
import { handleSyncErrorAndDeadLetter } from '@/image_recognition/survey/sync/handleSyncErrorAndDeadLetter';
import { sendAllModules } from '@/image_recognition/survey/sync/sendAllModules';
import { SendSurveyResult } from '@/image_recognition/survey/sync/SendSurveyResult';
import { trackSendSurveyTime } from '@/image_recognition/survey/sync/trackSendSurveyTime';
import { watchConnection } from '@/image_recognition/survey/sync/watchConnection';
import { now } from '@/services/dates/now';
import { getErrorMessage } from '@/services/getErrorMessage';

/**
 * Sends a stored survey and has it processed. Its photos are removed only after the service has
 * confirmed them. Fails when the survey gets no key.
 */
export async function sendSurvey(
  survey: SurveyRecord,
  background = true,
  traceContext: SessionContext = SessionContext.FOREGROUND,
): Promise<SendSurveyResult> {
  const connection = watchConnection();
  try {
    const surveyPk = await createSurvey(survey, traceContext);
    const log = auditLog([LoggerModules.IR_SYNC, LoggerModules.IR_SEND_SURVEY], traceContext);
    const logFailure = (reason: string, result: string) =>
      log.error(
        `Finished send survey with error for SurveyPK: ${surveyPk} - Error: ${reason} - Result: ${result}`,
      );
    const closeSurvey = async (result: string) => {
      await markSurveyAsSent(survey.id, surveyPk, traceContext);
      await cleanSentSurveyPhotos({ surveyFolderName: survey.id, traceContext });
      log(`Finished send survey successfully for SurveyPK: ${surveyPk} - Result: ${result}`);
    };

    log(
      `Starting send survey for SurveyPK: ${surveyPk} - SurveyEntity: ${stringifyForLog(survey)}`,
    );
    const startTime = now().getTime();
    const sent = await sendAllModules(survey, surveyPk, traceContext);

    if (sent.kind === 'SendAllModulesResult.ModuleWithError') {
      logFailure('Module with error', sent.kind);
      if (sent.isRefused && !(await connection.wasCut())) {
        await handleSyncErrorAndDeadLetter(survey.id, sent.error, traceContext);
      }
      return SendSurveyResult.SEND_SURVEY_JOB_SEQUENCE_MISSING_MODULES;
    }
    if (sent.kind === 'SendAllModulesResult.SurveyAlreadySent') {
      await closeSurvey(sent.kind);
      return SendSurveyResult.SURVEY_ALREADY_SENT;
    }
    if (sent.data.length !== survey.modules.length) {
      logFailure('Job sequence missing modules', sent.kind);
      return SendSurveyResult.SEND_SURVEY_JOB_SEQUENCE_MISSING_MODULES;
    }
    if (!(await processSurvey(survey, surveyPk, sent.data, background, traceContext))) {
      logFailure('Survey not processed successfully', sent.kind);
      return SendSurveyResult.PROCESS_SURVEY_ERROR;
    }

    await closeSurvey(sent.kind);
    try {
      trackSendSurveyTime(survey, surveyPk, startTime, (message) => log.info(message));
    } catch (error) {
      logFailure(
        `Error tracking send survey time: ${getErrorMessage(error)}`,
        'TrackSendSurveyTime',
      );
    }
    return SendSurveyResult.SUCCESS;
  } finally {
    connection.stop();
  }
}
