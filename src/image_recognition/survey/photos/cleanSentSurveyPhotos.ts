import { removeFolder } from '@/image_recognition/files/fileOperations';
import { FS_SURVEY_BASE_PATH } from '@/image_recognition/files/folders';
import { SessionContext } from '@/image_recognition/state/enums/session';

interface SentSurvey {
  /** The survey's id, or the folder's whole path. */
  surveyFolderName: string;
  traceContext?: SessionContext;
}

/** Removes the photos of a survey that the service has; true when there was a folder. */
export const cleanSentSurveyPhotos = ({
  surveyFolderName: name,
  traceContext = SessionContext.FOREGROUND,
}: SentSurvey): Promise<boolean> =>
  removeFolder(
    name.startsWith(FS_SURVEY_BASE_PATH) ? name : `${FS_SURVEY_BASE_PATH}/${name}/`,
    traceContext,
  );
