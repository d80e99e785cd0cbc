import type { PhotoMode } from '@/image_recognition/state/enums/modules';
import { irParams } from '@/image_recognition/state/signals/sessionSignals';
import { SEPARATOR } from '@/image_recognition/survey/photos/SurveyPhotoFileNameIndex';
import { getSurveyPhotoFileNameMode } from '@/image_recognition/survey/photos/SurveyPhotoFileNameMode';
import { nowFormatted } from '@/services/dates/now';

const VERSION_KEY = 'V2';

interface PhotoPlace {
  displayIndex: number;
  groupIndex: number;
  photoIndex: number;
  photoMode: PhotoMode;
  /** The time of saving, as `nowFormatted` writes it. */
  savedAt?: string;
}

/**
 * A photo's name tells where it belongs, so that a survey can be put together again from its
 * folder.
 */
export function mountSurveyPhotoFileName(place: PhotoPlace): string {
  const { displayIndex, groupIndex, photoIndex, photoMode, savedAt = nowFormatted() } = place;
  // A slash would put the photo into a folder of its own.
  const appVersion = irParams.get()?.appVersion?.replace(/[./]/g, '') || 'NO_VERSION';
  const pieces = [
    VERSION_KEY,
    displayIndex,
    groupIndex,
    photoIndex,
    getSurveyPhotoFileNameMode(photoMode),
    appVersion,
    savedAt,
  ];
  return `${pieces.join(SEPARATOR)}.jpg`;
}
