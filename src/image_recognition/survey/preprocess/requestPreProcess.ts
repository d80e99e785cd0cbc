import type { ModuleRecord, SurveyRecord } from '@/database/schemas/imageRecognition';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';
import { SessionContext } from '@/image_recognition/state/enums/session';
import type { PreProcessJob } from '@/image_recognition/survey/graphql/documents/requestPreProcessDocument';
import { executePreProcessRequest } from '@/image_recognition/survey/preprocess/executePreProcessRequest';
import { getDisplayType } from '@/image_recognition/survey/preprocess/getDisplayType';
import type { PreProcessOutcome } from '@/image_recognition/survey/preprocess/PreProcessOutcome';
import { setModuleJobPk } from '@/image_recognition/survey/preprocess/setModuleJobPk';
import { SyncSurveyErrors } from '@/image_recognition/survey/preprocess/SyncSurveyErrors';
import { withoutQuery } from '@/image_recognition/survey/upload/withoutQuery';

interface NewJobRequest {
  survey: SurveyRecord;
  module: ModuleRecord;
  surveyPk: string;
  traceContext?: SessionContext;
}

/** Opens a job for a stored module, and stores the job's key so that later passes go on with it. */
export async function requestPreProcess({
  survey,
  module,
  surveyPk,
  traceContext = SessionContext.FOREGROUND,
}: NewJobRequest): Promise<PreProcessOutcome> {
  const log = auditLog(LoggerModules.IR_SYNC, traceContext);
  const logError = (reason: string) =>
    log.error(`Error on requestPreProcess for SurveyPK: ${surveyPk} - ${reason}`);

  log(`Starting requestPreProcess for SurveyPK: ${surveyPk}`);
  try {
    const { itemId, itemType, tenant } = survey;
    const images = module.photos.length;
    const displayType = getDisplayType(module.displayType);
    const job = await executePreProcessRequest(
      { images, itemId, itemType, displayType, surveyPk, tags: module.tags },
      traceContext,
      tenant,
    );
    if (!job) return { kind: 'SendModule.Error', type: SyncSurveyErrors.PRE_PROCESS_ERROR };
    if (job.status === 'SURVEY_ITEM_FINISHED') {
      return { kind: 'PreProcessResult.SurveyAlreadySent' };
    }

    const { jobPk, imagesUrl } = job;
    if (!jobPk || !imagesUrl?.length) {
      logError(`Invalid response: ${describeJob(job)}`);
      return { kind: 'SendModule.Error', type: SyncSurveyErrors.PRE_PROCESS_INVALID_RESPONSE };
    }
    await setModuleJobPk(survey.id, module.id, jobPk, traceContext);
    log(`Finishing the request pre process for SurveyPK: ${surveyPk} - JobPK: ${jobPk}`);
    return {
      kind: 'PreProcessResult.Success',
      data: { jobPk, urls: imagesUrl, hasAlreadySent: false },
    };
  } catch (error) {
    logError(`Error: ${stringifyForLog(error)}`);
    return { kind: 'SendModule.Error', type: SyncSurveyErrors.PRE_PROCESS_ERROR };
  }
}

const describeJob = (job: PreProcessJob): string =>
  stringifyForLog({ ...job, imagesUrl: job.imagesUrl?.map(withoutQuery) });
