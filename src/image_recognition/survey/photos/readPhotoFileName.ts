import { getFileName } from '@/image_recognition/files/photoPaths';
import type { PhotoMode } from '@/image_recognition/state/enums/modules';
import {
  SEPARATOR,
  SurveyPhotoFileNameIndex,
} from '@/image_recognition/survey/photos/SurveyPhotoFileNameIndex';
import { getPhotoModeFromSurveyPhotoFileNameMode } from '@/image_recognition/survey/photos/SurveyPhotoFileNameMode';

export interface PhotoFileNamePieces {
  /** The module's place in the survey. */
  displayIndex: number;
  /** The number of the shelf module or of the chest freezer. */
  groupIndex: number;
  /** The photo's number in its module or freezer. */
  photoIndex: number;
  photoMode: PhotoMode;
  /** Local time, the same for all photos of a module; it sorts as text. */
  savedAt: string;
}

/** Reads the name or path of a photo or a thumbnail; answers undefined for any other file. */
export function readPhotoFileName(path: string): PhotoFileNamePieces | undefined {
  const pieces = getFileName(path).split(SEPARATOR);
  const { DISPLAY_INDEX, GROUP_INDEX, PHOTO_INDEX, PHOTO_MODE } = SurveyPhotoFileNameIndex;
  const numbers = [DISPLAY_INDEX, GROUP_INDEX, PHOTO_INDEX].map((index) => pieces[index]);
  if (pieces.length <= PHOTO_MODE || !numbers.every((piece) => /^\d{1,9}$/.test(piece))) {
    return undefined;
  }

  const [displayIndex, groupIndex, photoIndex] = numbers.map(Number);
  const photoMode = getPhotoModeFromSurveyPhotoFileNameMode(pieces[PHOTO_MODE]);
  const savedAt = /\d{4}(-\d\d){5}(?=(_thumb)?\.jpg$)/.exec(path)?.[0] ?? '';
  return { displayIndex, groupIndex, photoIndex, photoMode, savedAt };
}
