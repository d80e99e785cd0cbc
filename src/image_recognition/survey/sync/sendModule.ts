import type { ModuleRecord, SurveyRecord } from '@/database/schemas/imageRecognition';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';
import { SessionContext } from '@/image_recognition/state/enums/session';
import { markModuleAsSent } from '@/image_recognition/survey/finish/marks/markModuleAsSent';
import type { JobSequence } from '@/image_recognition/survey/graphql/documents/processSurveyDocument';
import type { SendModuleError } from '@/image_recognition/survey/preprocess/PreProcessOutcome';
import { requestJobPkWithUrls } from '@/image_recognition/survey/preprocess/requestJobPkWithUrls';
import { SyncSurveyErrors } from '@/image_recognition/survey/preprocess/SyncSurveyErrors';
import { zipPhotosWithUrls } from '@/image_recognition/survey/preprocess/zipPhotosWithUrls';
import { sendImage } from '@/image_recognition/survey/upload/sendImage';
import { SendImageOrigin } from '@/image_recognition/survey/upload/SendImageOrigin';

export type SendModuleResult =
  | { kind: 'SendModuleResult.Success'; data: JobSequence }
  /** The service already has the module's photos. */
  | { kind: 'SendModuleResult.SurveyModuleAlreadySent' }
  /** The service needs no more photos of the survey's item. */
  | { kind: 'SendModuleResult.SurveyAlreadySent' }
  | SendModuleError;

/** Uploads the photos of a stored module. */
export async function sendModule(
  survey: SurveyRecord,
  surveyPk: string,
  module: ModuleRecord,
  traceContext: SessionContext = SessionContext.FOREGROUND,
): Promise<SendModuleResult> {
  const log = auditLog([LoggerModules.IR_SYNC, LoggerModules.IR_SEND_MODULE], traceContext);
  const fail = (error: SendModuleError) => {
    log.error(
      `Error sending module for SurveyPK: ${surveyPk} - Result: ${error.kind} - Response: ${stringifyForLog(error)}`,
    );
    return error;
  };
  const address = { surveyId: survey.id, moduleId: module.id };

  log(`Starting send module ${module.id} for SurveyPK: ${surveyPk}`);
  const job = await requestJobPkWithUrls(survey, surveyPk, module, traceContext);
  switch (job.kind) {
    case 'PreProcessResult.SurveyModuleAlreadySent':
      await markModuleAsSent(address, surveyPk, traceContext);
      return { kind: 'SendModuleResult.SurveyModuleAlreadySent' };
    case 'PreProcessResult.SurveyAlreadySent':
      return { kind: 'SendModuleResult.SurveyAlreadySent' };
    case 'SendModule.Error':
      return fail(job);
  }

  const { jobPk, urls } = job.data;
  if (urls.length !== module.photos.length) {
    return fail({
      kind: 'SendModule.Error',
      type: SyncSurveyErrors.ZIP_PHOTOS_WITH_URL_URLS_AND_PHOTOS_LENGTH_SHOULD_MATCH,
    });
  }
  if (!(await sendPhotos(survey.id, module, job.data, traceContext))) {
    return fail({ kind: 'SendModule.Error', type: SyncSurveyErrors.SEND_MODULE_IMAGE_ERROR });
  }
  await markModuleAsSent(address, surveyPk, traceContext);
  log(`All images sent for SurveyPK: ${surveyPk} - JobPk: ${jobPk}`);
  const { displayIndex: display, index } = module;
  return { kind: 'SendModuleResult.Success', data: { jobPk, display, module: index } };
}

/** Tries every photo, also after a failed one; true when the photo store has confirmed them all. */
async function sendPhotos(
  surveyId: string,
  { photos }: ModuleRecord,
  { jobPk, urls }: { jobPk: string; urls: string[] },
  traceContext: SessionContext,
): Promise<boolean> {
  let areAllSent = true;
  for (const { serverUrl, localPath } of zipPhotosWithUrls(urls, photos)) {
    const isSent =
      !!serverUrl &&
      (await sendImage(
        surveyId,
        { serverUrl, localPath },
        SendImageOrigin.SYNC,
        undefined,
        jobPk,
        traceContext,
      ));
    areAllSent &&= isSent;
  }
  return areAllSent;
}
