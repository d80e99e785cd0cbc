import { isValidDestinationFolder, moveFile } from '@/image_recognition/files/fileOperations';
import { FS_SURVEY_BASE_PATH } from '@/image_recognition/files/folders';
import { getPhotoPath } from '@/image_recognition/files/photoPaths';
import { moveThumbnail } from '@/image_recognition/files/PhotoPathUtils';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import type { PhotoMode } from '@/image_recognition/state/enums/modules';
import { mountSurveyModuleFolderName } from '@/image_recognition/survey/photos/mountSurveyModuleFolderName';
import { mountSurveyPhotoFileName } from '@/image_recognition/survey/photos/mountSurveyPhotoFileName';
import { files } from '@/platform/files/files';
import { nowFormatted } from '@/services/dates/now';

interface Pictures {
  /** Where the camera left the photos of one module, in their order. */
  uris: string[];
  mode: PhotoMode;
  groupIndex: number;
  displayIndex: number;
  /** The number of a chest-freezer photo, or of a later stitched one; others are counted from 1. */
  customPhotoIndex?: number;
  /** The time in the file names, which tells a module's photos from those that they replace. */
  savedAt?: string;
}

export interface SavedPicture {
  sourcePath: string;
  destinationPath: string;
}

/**
 * Moves a module's photos into the survey's module folder and answers those that could be moved.
 */
export async function savePictures(pictures: Pictures): Promise<SavedPicture[]> {
  const { uris, mode, groupIndex, displayIndex, customPhotoIndex } = pictures;
  const { savedAt = nowFormatted() } = pictures;
  const fail = (message: string) => auditLog(LoggerModules.IR_MODULE_SAVE_PICTURES).error(message);

  const folderName = mountSurveyModuleFolderName();
  await files
    .createFolder(FS_SURVEY_BASE_PATH)
    .catch((error) => fail(`Error creating directory at ${FS_SURVEY_BASE_PATH}: ${error}`));

  if (!(await isValidDestinationFolder(folderName))) return [];

  const moves = uris.map((uri, position) => ({
    sourcePath: getPhotoPath(uri),
    destinationPath: `${FS_SURVEY_BASE_PATH}/${folderName}/${mountSurveyPhotoFileName({
      displayIndex,
      groupIndex,
      photoIndex: customPhotoIndex ?? position + 1,
      photoMode: mode,
      savedAt,
    })}`,
  }));

  const saved = new Set<SavedPicture>();
  // The first photo goes last: when a module is photographed again, its old photos count until
  // then.
  for (const move of [...moves.slice(1), ...moves.slice(0, 1)]) {
    try {
      await movePicture(move);
      saved.add(move);
    } catch (error) {
      fail(`Error @ savePictures with params: ${uris.join(',')}, ${mode} - ${error}`);
    }
  }
  return moves.filter((move) => saved.has(move));
}

async function movePicture({ sourcePath, destinationPath }: SavedPicture): Promise<void> {
  const path = await moveFile({ sourcePath, destinationPath });
  if (path !== destinationPath) throw new Error(`${sourcePath} could not be moved`);
  await moveThumbnail({ sourcePath, destinationPath });
}
