import { createDirectoryIfNotExists } from '@/image_recognition/files/fileOperations';
import { getSurveyPhotoPath } from '@/image_recognition/files/folders';
import { getFolderPath } from '@/image_recognition/files/photoPaths';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { files } from '@/platform/files/files';

interface FinishedPhoto {
  surveyId: string;
  temporaryPath: string;
  newFilename: string;
  /** The module's place in the survey, for the log. */
  moduleIndex: number;
}

/** Moves a photo into the folder of its finished survey; fails when the photo can't be moved. */
export async function movePhotoToPermanentFolder(photo: FinishedPhoto): Promise<void> {
  const { surveyId, temporaryPath, newFilename, moduleIndex } = photo;
  const path = getSurveyPhotoPath(surveyId, newFilename);
  try {
    await createDirectoryIfNotExists(getFolderPath(path));
    await files.move(temporaryPath, path);
  } catch (error) {
    const lines = [
      'Error while moving photo to permanent folder.',
      `survey_id: ${surveyId},`,
      `module_index: ${moduleIndex},`,
      `error: ${error}`,
    ];
    auditLog(LoggerModules.IR_FILE_UTILS).error(lines.join(`\n${' '.repeat(7)}`));
    throw error;
  }
}
