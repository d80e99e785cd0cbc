import { files } from '@/platform/files';

/** A folder for each survey item that is being shot, and for each finished survey. */
export const FS_SURVEY_BASE_PATH = `${files.documentsFolder}/survey_photos`;

/** Captures that the camera has just processed. */
export const FS_SURVEY_CACHE_DIR = `${files.documentsFolder}/survey_photos_cache`;

export const FS_APP_CACHE_DIR = files.cacheFolder;
