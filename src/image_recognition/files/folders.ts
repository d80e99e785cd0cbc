import { files } from '@/platform/files/files';

/** Holds a folder for each survey item that is being photographed and for each finished survey. */
export const FS_SURVEY_BASE_PATH = `${files.documentsFolder}/survey_photos`;

/** The path of a finished survey's photo. */
export const getSurveyPhotoPath = (surveyId: string, filename: string): string =>
  `${FS_SURVEY_BASE_PATH}/${surveyId}/${filename}`;

/** Holds new photos until the promoter confirms them. */
export const FS_SURVEY_CACHE_DIR = `${files.documentsFolder}/survey_photos_cache`;

export const FS_APP_CACHE_DIR = files.cacheFolder;
