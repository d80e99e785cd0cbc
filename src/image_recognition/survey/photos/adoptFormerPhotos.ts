import { moveFile } from '@/image_recognition/files/fileOperations';
import { FS_SURVEY_BASE_PATH } from '@/image_recognition/files/folders';
import { irParams } from '@/image_recognition/state/signals/sessionSignals';
import { removeSurveyModuleFolder } from '@/image_recognition/survey/photos/moduleFolder';
import { mountSurveyModuleFolderName } from '@/image_recognition/survey/photos/mountSurveyModuleFolderName';
import { files } from '@/platform/files';

/**
 * Moves the photos that a former version of the app left of the current survey item into the folder
 * where this version looks for them.
 */
export async function adoptFormerPhotos(): Promise<void> {
  const params = irParams.get();
  if (!params) return;
  // It told neither the item's category nor its user.
  const formerName = mountSurveyModuleFolderName({ ...params, idField: params.id_field });
  const formerFolder = `${FS_SURVEY_BASE_PATH}/${formerName}`;
  const folder = `${FS_SURVEY_BASE_PATH}/${mountSurveyModuleFolderName()}`;
  if (formerFolder === folder || !(await files.getInfo(formerFolder))) return;

  // Backwards, so that a module's first photo goes last: until then it is none.
  const names = (await files.list(formerFolder)).sort().reverse();
  for (const name of names) {
    const [sourcePath, destinationPath] = [`${formerFolder}/${name}`, `${folder}/${name}`];
    await moveFile({ sourcePath, destinationPath });
  }
  const left = await files.list(formerFolder);
  if (left.length === 0) await removeSurveyModuleFolder({ customFolderName: formerName });
}
