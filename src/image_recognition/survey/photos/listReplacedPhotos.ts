import { FS_SURVEY_BASE_PATH } from '@/image_recognition/files/folders';
import { getFileName } from '@/image_recognition/files/photoPaths';
import { THUMB_SUFFIX } from '@/image_recognition/files/PhotoPathUtils';
import type {
  CapturedModule,
  CapturedPhoto,
} from '@/image_recognition/state/records/CapturedModule';
import { listAllPhotos } from '@/image_recognition/survey/photos/moduleFolder';
import { mountSurveyModuleFolderName } from '@/image_recognition/survey/photos/mountSurveyModuleFolderName';
import { readPhotoFileName } from '@/image_recognition/survey/photos/readPhotoFileName';

/** Photos of the module that were taken anew, and outlasted that because the app ended. */
export async function listReplacedPhotos({ photos }: CapturedModule): Promise<CapturedPhoto[]> {
  const ownNames = photos.map(({ uri }) => getFileName(uri));
  const own = ownNames.map(readPhotoFileName).find(Boolean);
  if (!own) return [];
  const folder = `${FS_SURVEY_BASE_PATH}/${mountSurveyModuleFolderName()}`;
  const names = (await listAllPhotos()) ?? [];
  return names
    .filter((name) => readPhotoFileName(name)?.displayIndex === own.displayIndex)
    .filter((name) => !name.includes(THUMB_SUFFIX) && !ownNames.includes(name))
    .map((name) => ({ uri: `${folder}/${name}` }));
}
