import { getSurveyPhotoPath } from '@/image_recognition/files/folders';
import { files } from '@/platform/files/files';

interface SavedPhotoFile {
  surveyId: string;
  filename: string;
  /** The path of a photo outside the survey's folder. */
  fullPath?: string;
}

export const readSavedPhotoBinary = ({
  surveyId,
  filename,
  fullPath,
}: SavedPhotoFile): Promise<Uint8Array> =>
  files.read(fullPath ?? getSurveyPhotoPath(surveyId, filename));
