import type { SurveyRecord } from '@/database/schemas/imageRecognition';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';
import { markModuleAsSent } from '@/image_recognition/survey/finish/marks/markModuleAsSent';
import { markSurveyAsSent } from '@/image_recognition/survey/finish/marks/markSurveyAsSent';
import { processSurvey } from '@/image_recognition/survey/finish/process/processSurvey';
import type { JobSequence } from '@/image_recognition/survey/graphql/documents/processSurveyDocument';
import { cleanSentSurveyPhotos } from '@/image_recognition/survey/photos/cleanSentSurveyPhotos';

/**
 * Has a survey processed while the promoter waits. Never throws: if this doesn't work, the
 * background sync sends the survey.
 */
export async function processSurveyAndMarkAsSent(survey: SurveyRecord): Promise<boolean> {
  const { id, surveyPk, modules } = survey;
  log(`Starting processSurveyAndMarkAsSent - SurveyPK: ${surveyPk}, SurveyId: ${id}`);
  try {
    const jobSequence = await markModulesAsSent(survey);
    if (!surveyPk || jobSequence.length === 0 || jobSequence.length < modules.length) {
      const jobs = `JobSequence: ${stringifyForLog(jobSequence)}`;
      log.error(
        `Invalid survey parameters - SurveyPK: ${surveyPk}, ${jobs}, Modules: ${stringifyForLog(modules)}`,
      );
      return false;
    }

    const outcome = `Finished processSurveyAndMarkAsSent - SurveyPK: ${surveyPk}`;
    if (!(await processSurvey(survey, surveyPk, jobSequence, false))) {
      log.error(`${outcome} - Error: Failed to process survey`);
      return false;
    }
    await markSurveyAsSent(id, surveyPk);
    await cleanSentSurveyPhotos({ surveyFolderName: id });
    log(outcome);
    return true;
  } catch (error) {
    log.error(`Error on executeProcessSurvey - SurveyPK: ${surveyPk} - Error: ${error}`);
    return false;
  }
}

/** Marks all modules that have a job: they are approved, so the service has their photos. */
async function markModulesAsSent({ id, surveyPk, modules }: SurveyRecord): Promise<JobSequence[]> {
  const jobSequence: JobSequence[] = [];
  for (const { id: moduleId, jobPk, displayIndex, index } of modules) {
    if (!jobPk) {
      log.error(`Module with no jobPk - SurveyId: ${id}, ModuleId: ${moduleId}`);
      continue;
    }
    await markModuleAsSent({ surveyId: id, moduleId }, surveyPk);
    jobSequence.push({ jobPk, display: displayIndex, module: index });
  }
  return jobSequence;
}

const log = auditLog([LoggerModules.IR_PHOTO_VALIDATION, LoggerModules.IR_PROCESS_SURVEY]);
