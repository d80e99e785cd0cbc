import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';
import type { CapturedModule } from '@/image_recognition/state/records/CapturedModule';
import { currentSurveyPk, irParams } from '@/image_recognition/state/signals/sessionSignals';
import type { JobSequence } from '@/image_recognition/survey/graphql/documents/processSurveyDocument';
import { executePreProcessRequest } from '@/image_recognition/survey/preprocess/executePreProcessRequest';
import { getDisplayType } from '@/image_recognition/survey/preprocess/getDisplayType';
import { zipPhotosWithUrls } from '@/image_recognition/survey/preprocess/zipPhotosWithUrls';
import { auditValidation } from '@/image_recognition/survey/prevalidation/auditValidation';
import { getErrorMessage } from '@/services/getErrorMessage';

interface JobRequest {
  module: CapturedModule;
  abortSignal?: AbortSignal;
}

type JobAnswer =
  { job: JobSequence; uploads: ReturnType<typeof zipPhotosWithUrls> } | { errors: unknown[] };

/** Opens a job for a module that isn't stored yet, with an upload address for each photo. */
export async function requestModuleJob({ module, abortSignal }: JobRequest): Promise<JobAnswer> {
  const { id: moduleId, jobPk, photos, displayType, tags } = module;
  if (abortSignal?.aborted) {
    const request = stringifyForLog({ moduleId, jobPk });
    auditValidation.info(`Aborted requestPreProcess for: ${request}`);
    return { errors: ['Request aborted'] };
  }

  const surveyPk = currentSurveyPk.get();
  const params = irParams.get();
  const request = stringifyForLog({ moduleId, jobPk, surveyPk });
  const fail = (message: string, error: unknown) => {
    auditValidation.error(message);
    return { errors: [error] };
  };

  auditValidation.info(`Starting requestPreProcess for: ${request}`);
  if (!surveyPk) return fail(`No surveyPk found for: ${request}`, 'Invalid surveyPk');
  if (!params) return fail(`No params found for: ${request}`, 'Invalid params');
  try {
    const answer = await executePreProcessRequest({
      images: photos.length,
      itemId: params.groupId,
      itemType: params.groupTypeText,
      displayType: getDisplayType(displayType),
      surveyPk,
      tags,
    });
    if (!answer) {
      const failure = 'Failed to requestPreProcess';
      return fail(`${failure} for: ${request}`, failure);
    }

    const { jobPk: newJobPk, imagesUrl, status } = answer;
    // Without the job's key no verdict could be matched with the module.
    if (!newJobPk || !imagesUrl) throw new Error(`No job or no addresses, with status ${status}`);
    const uploads = zipPhotosWithUrls(
      imagesUrl,
      photos.map(({ uri }) => ({ filename: uri })),
    );
    const job = { jobPk: newJobPk, moduleId, surveyPK: surveyPk, status };
    auditValidation.info(`requestPreProcess successful: ${stringifyForLog(job, { minify: true })}`);
    return { job: { jobPk: newJobPk, display: 1, module: 1 }, uploads };
  } catch (error) {
    const failure = { error: getErrorMessage(error), moduleId, jobPk, surveyPk };
    return fail(`Error on requestPreProcess: ${stringifyForLog(failure)}`, error);
  }
}
