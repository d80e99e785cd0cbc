import type { ModuleRecord, SurveyRecord } from '@/database/schemas/imageRecognition';
import { SessionContext } from '@/image_recognition/state/enums/session';
import type { PreProcessOutcome } from '@/image_recognition/survey/preprocess/PreProcessOutcome';
import { renewLinks } from '@/image_recognition/survey/preprocess/renewLinks';
import { requestPreProcess } from '@/image_recognition/survey/preprocess/requestPreProcess';

/** The job of a stored module, with an upload address for each of its photos. */
export const requestJobPkWithUrls = (
  survey: SurveyRecord,
  surveyPk: string,
  module: ModuleRecord,
  traceContext: SessionContext = SessionContext.FOREGROUND,
): Promise<PreProcessOutcome> =>
  module.jobPk
    ? renewLinks({
        surveyPk,
        jobPk: module.jobPk,
        moduleId: module.id,
        tenant: survey.tenant,
        traceContext,
      })
    : requestPreProcess({ survey, module, surveyPk, traceContext });
