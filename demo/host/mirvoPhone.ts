import { adjustRotationByOrientation } from '@/image_recognition/files/adjustRotationByOrientation';
import { moveFile } from '@/image_recognition/files/fileOperations';
import { FS_SURVEY_CACHE_DIR } from '@/image_recognition/files/folders';
import { rotateImage } from '@/image_recognition/files/ImageUtils';
import { savePhotoThumbnail } from '@/image_recognition/files/PhotoPathUtils';
import { browserCameras } from '@/platform/browserCameras';
import { changeBrowserPhone, type BrowserPhone } from '@/platform/browserPhone';
import { readOrientation } from '@/platform/exif';
import { files } from '@/platform/files';

/** `window.mirvoPhone`: the phone in the hand and its files, for the console and the roads. */
export const mirvoPhone = {
  /** `hold({ turn: 90, tilt: 0 })`: in landscape, with the top to the left. */
  hold: (held: BrowserPhone['held']) => changeBrowserPhone({ held }),
  /** `change({ cameras: mirvoPhone.cameras.wide, cameraPermission: 'denied' })` */
  change: changeBrowserPhone,
  cameras: browserCameras,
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
