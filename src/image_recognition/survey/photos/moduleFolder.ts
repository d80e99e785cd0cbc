import { removeFolder } from '@/image_recognition/files/fileOperations';
import { FS_SURVEY_BASE_PATH } from '@/image_recognition/files/folders';
import { waitForThumbnails } from '@/image_recognition/files/thumbnailQueue';
import { mountSurveyModuleFolderName } from '@/image_recognition/survey/photos/mountSurveyModuleFolderName';
import { files } from '@/platform/files';

/** The names of the current survey item's photos and thumbnails; undefined without a folder. */
export async function listAllPhotos(): Promise<string[] | undefined> {
  const folder = `${FS_SURVEY_BASE_PATH}/${mountSurveyModuleFolderName()}`;
  return (await files.getInfo(folder)) ? files.list(folder) : undefined;
}

/** Removes the current survey item's photos, or the folder of another name. */
export async function removeSurveyModuleFolder({
  customFolderName,
}: { customFolderName?: string } = {}): Promise<boolean> {
  const folder = `${FS_SURVEY_BASE_PATH}/${customFolderName || mountSurveyModuleFolderName()}`;
  // A thumbnail that is still being made would make the folder anew.
  await waitForThumbnails(folder);
  return removeFolder(`${folder}/`);
}
