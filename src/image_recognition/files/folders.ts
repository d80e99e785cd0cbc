import { files } from '@/platform/files/files';

/** A folder for each survey item that is being shot, and for each finished survey. */
export const FS_SURVEY_BASE_PATH = `${files.documentsFolder}/survey_photos`;

/** Where a photo of a finished survey lies. */
export const getSurveyPhotoPath = (surveyId: string, filename: string): string =>
  `${FS_SURVEY_BASE_PATH}/${surveyId}/${filename}`;

/** Captures that the camera has just processed. */
export const FS_SURVEY_CACHE_DIR = `${files.documentsFolder}/survey_photos_cache`;

export const FS_APP_CACHE_DIR = files.cacheFolder;
