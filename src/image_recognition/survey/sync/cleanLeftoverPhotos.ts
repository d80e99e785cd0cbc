import { FS_SURVEY_BASE_PATH } from '@/image_recognition/files/folders';
import type { SessionContext } from '@/image_recognition/state/enums/session';
import { getSurvey } from '@/image_recognition/survey/repository/surveyQueries';
import { cleanSentSurveyPhotos } from '@/image_recognition/survey/photos/cleanSentSurveyPhotos';
import { files } from '@/platform/files/files';

/**
 * Removes photos that a sent survey has left because the app ended too early. Every module has to
 * be marked as sent, too: the support team can mark a survey as sent and take that back.
 */
export async function cleanLeftoverPhotos(traceContext: SessionContext): Promise<void> {
  if (!(await files.getInfo(FS_SURVEY_BASE_PATH))) return;
  // Folders of survey items that are still being photographed stay: no survey has their name.
  for (const name of await files.list(FS_SURVEY_BASE_PATH)) {
    const survey = await getSurvey(name);
    const isUploaded = survey?.sentAt && survey.modules.every((module) => module.sentAt);
    if (isUploaded) await cleanSentSurveyPhotos({ surveyFolderName: name, traceContext });
  }
}
