import { FS_SURVEY_BASE_PATH, getSurveyPhotoPath } from '@/image_recognition/files/folders';
import { getFolderPath, getPhotoPath } from '@/image_recognition/files/photoPaths';
import { generateV4Uuid } from '@/image_recognition/state/ids/generateV4Uuid';
import type { CapturedModule } from '@/image_recognition/state/records/CapturedModule';
import {
  trySettleFinishing,
  noteFinishing,
  settleFinishing,
} from '@/image_recognition/survey/photos/finishingNote';
import { getDisplayAndModuleByJob } from '@/image_recognition/survey/photos/getDisplayAndModuleByJob';
import { movePhotoToPermanentFolder } from '@/image_recognition/survey/photos/movePhotoToPermanentFolder';

export interface SavedPhoto extends Pick<CapturedModule, 'displayType' | 'jobPk' | 'tags'> {
  /** The photo's name in the survey's folder. */
  filename: string;
  moduleId: string;
  /** The numbers under which the recognition service knows the module. */
  moduleIndex: number;
  displayIndex: number;
}

/**
 * Moves the photos into the survey's folder, all or none. They move back again at the next
 * `settleFinishing`, unless the survey's record is stored by then.
 */
export async function savePhotos(
  surveyId: string,
  modules: CapturedModule[],
): Promise<SavedPhoto[]> {
  await settleFinishing();

  const photos = modules.flatMap((module, position) =>
    module.photos.map(({ uri }) => ({
      module,
      surveyId,
      temporaryPath: getPhotoPath(uri),
      newFilename: `${generateV4Uuid()}.jpg`,
      moduleIndex: position + 1,
    })),
  );
  const folders = photos.map(({ temporaryPath }) => getFolderPath(temporaryPath));
  // Photos that couldn't be saved in the module folder are still where the camera put them.
  const moduleFolder = folders.find((folder) => getFolderPath(folder) === FS_SURVEY_BASE_PATH);
  noteFinishing({
    surveyId,
    moduleFolder: moduleFolder?.slice(FS_SURVEY_BASE_PATH.length + 1) ?? '',
    photos: photos.map(({ temporaryPath, newFilename }) => ({
      oldPath: temporaryPath,
      newPath: getSurveyPhotoPath(surveyId, newFilename),
    })),
  });

  try {
    for (const photo of photos) await movePhotoToPermanentFolder(photo);
  } catch (error) {
    await trySettleFinishing();
    throw error;
  }
  return photos.map(({ module, newFilename }) => toSavedPhoto(module, newFilename));
}

function toSavedPhoto(module: CapturedModule, filename: string): SavedPhoto {
  const { id: moduleId, displayType, jobPk, tags } = module;
  const { display, module: moduleIndex } = getDisplayAndModuleByJob(module);
  return { filename, moduleId, moduleIndex, displayIndex: display, displayType, jobPk, tags };
}
