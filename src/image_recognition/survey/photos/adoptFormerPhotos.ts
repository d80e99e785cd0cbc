import { moveFile } from '@/image_recognition/files/fileOperations';
import { FS_SURVEY_BASE_PATH } from '@/image_recognition/files/folders';
import { removeSurveyModuleFolder } from '@/image_recognition/survey/photos/moduleFolder';
import {
  mountFormerModuleFolderName,
  mountSurveyModuleFolderName,
} from '@/image_recognition/survey/photos/mountSurveyModuleFolderName';
import { files } from '@/platform/files/files';

/**
 * Moves the current survey item's photos out of the folder that earlier versions of the app used.
 */
export async function adoptFormerPhotos(): Promise<void> {
  const formerName = mountFormerModuleFolderName();
  const formerFolder = `${FS_SURVEY_BASE_PATH}/${formerName}`;
  const folder = `${FS_SURVEY_BASE_PATH}/${mountSurveyModuleFolderName()}`;
  if (formerFolder === folder || !(await files.getInfo(formerFolder))) return;

  for (const name of await files.list(formerFolder)) {
    const [sourcePath, destinationPath] = [`${formerFolder}/${name}`, `${folder}/${name}`];
    await moveFile({ sourcePath, destinationPath });
  }
  const left = await files.list(formerFolder);
  if (left.length === 0) await removeSurveyModuleFolder({ customFolderName: formerName });
}
