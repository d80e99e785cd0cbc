import { removeFolder } from '@/image_recognition/files/fileOperations';
import { FS_SURVEY_BASE_PATH } from '@/image_recognition/files/folders';
import { getFileName } from '@/image_recognition/files/photoPaths';
import { waitForThumbnails } from '@/image_recognition/files/thumbnailQueue';
import {
  mountFormerModuleFolderName,
  mountSurveyModuleFolderName,
} from '@/image_recognition/survey/photos/mountSurveyModuleFolderName';
import { files } from '@/platform/files/files';

/**
 * The names of the current survey item's folders: its own, and that of an earlier version of the app
 * with the photos that couldn't be moved yet.
 */
const getFolderNames = () =>
  new Set([mountSurveyModuleFolderName(), mountFormerModuleFolderName()]);

/** The paths of the current survey item's photos and thumbnails. */
export async function listPhotoPaths(): Promise<string[]> {
  const paths: string[] = [];
  for (const name of getFolderNames()) {
    const folder = `${FS_SURVEY_BASE_PATH}/${name}`;
    if (!(await files.getInfo(folder))) continue;
    paths.push(...(await files.list(folder)).map((photo) => `${folder}/${photo}`));
  }
  return paths;
}

/** The names of the current survey item's photos and thumbnails; undefined without any. */
export async function listAllPhotos(): Promise<string[] | undefined> {
  const paths = await listPhotoPaths();
  return paths.length > 0 ? paths.map(getFileName) : undefined;
}

/** Removes the current survey item's folders, or the one with the given name. */
export async function removeSurveyModuleFolder({
  customFolderName,
}: { customFolderName?: string } = {}): Promise<boolean> {
  let isRemoved = false;
  for (const name of customFolderName ? [customFolderName] : getFolderNames()) {
    const folder = `${FS_SURVEY_BASE_PATH}/${name}`;
    // A thumbnail that is still being made would create the folder again.
    await waitForThumbnails(folder);
    if (await removeFolder(`${folder}/`)) isRemoved = true;
  }
  return isRemoved;
}
