import { adjustRotationByOrientation } from '@/image_recognition/files/adjustRotationByOrientation';
import { moveFile } from '@/image_recognition/files/fileOperations';
import { FS_SURVEY_CACHE_DIR } from '@/image_recognition/files/folders';
import { rotateImage } from '@/image_recognition/files/ImageUtils';
import { savePhotoThumbnail } from '@/image_recognition/files/PhotoPathUtils';
import { readOrientation } from '@/platform/exif';
import { files } from '@/platform/files';

/** `window.mirvoPhone`: the phone's files and its photo tools, for the console and the roads. */
export const mirvoPhone = {
  files,
  photos: {
    adjustRotationByOrientation,
    readOrientation,
    rotateImage,
    moveFile,
    savePhotoThumbnail,
    cacheFolder: FS_SURVEY_CACHE_DIR,
  },
};
