import { FS_SURVEY_BASE_PATH } from '@/image_recognition/files/folders';
import type { SessionContext } from '@/image_recognition/state/enums/SessionContext';
import { getSurvey } from '@/image_recognition/survey/repository/surveyQueries';
import { cleanSentSurveyPhotos } from '@/image_recognition/survey/sync/cleanSentSurveyPhotos';
import { files } from '@/platform/files';

/** The app can end after a survey was marked as sent and before all of its photos were removed. */
export async function cleanLeftoverPhotos(traceContext: SessionContext): Promise<void> {
  if (!(await files.getInfo(FS_SURVEY_BASE_PATH))) return;
  // Among them are the folders of survey items that are being photographed: no survey has their name.
  for (const name of await files.list(FS_SURVEY_BASE_PATH)) {
    const survey = await getSurvey(name);
    if (survey?.sentAt) await cleanSentSurveyPhotos({ surveyFolderName: name, traceContext });
  }
}
