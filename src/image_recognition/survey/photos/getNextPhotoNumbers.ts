import { PhotoMode } from '@/image_recognition/state/enums/modules';
import type {
  CapturedModule,
  CapturedPhoto,
} from '@/image_recognition/state/records/CapturedModule';
import { getSavingTime } from '@/image_recognition/survey/photos/getSavingTime';
import {
  readPhotoFileName,
  type PhotoFileNamePieces,
} from '@/image_recognition/survey/photos/readPhotoFileName';

interface NextPhoto {
  photoMode: PhotoMode;
  /** All names in the module folder. */
  names: string[];
  /** The photos of the stitched module that are in the folder, and that the next one joins. */
  stitchedPhotos?: CapturedPhoto[];
  /** The module that is photographed again. */
  moduleToEdit?: CapturedModule | null;
  /** A photo of the chest freezer to which the next one belongs too. */
  freezerModule?: CapturedModule;
}

/** As `savePictures` takes them. */
interface NextPhotoNumbers {
  displayIndex: number;
  groupIndex: number;
  /** For chest freezers and later stitched photos; those of a new shelf module are counted from 1. */
  customPhotoIndex?: number;
  savedAt?: string;
}

/**
 * The numbers in the file name of the next photo. They come from the names alone: the records are
 * numbered afresh when a module is deleted, and two photos with one number would become one module
 * after a restart.
 */
export function getNextPhotoNumbers(next: NextPhoto): NextPhotoNumbers {
  const { photoMode, names, stitchedPhotos = [], moduleToEdit, freezerModule } = next;
  const isFreezer = photoMode === PhotoMode.HORIZONTAL;

  const joined = readPhotos(stitchedPhotos);
  if (joined) {
    const { displayIndex, groupIndex, savedAt } = joined;
    return { displayIndex, groupIndex, customPhotoIndex: stitchedPhotos.length + 1, savedAt };
  }

  const taken = names.flatMap((name) => readPhotoFileName(name) ?? []);
  const replaced = readPhotos(moduleToEdit?.photos);
  if (replaced) {
    const { displayIndex, groupIndex, photoIndex } = replaced;
    const earlier = taken.filter((each) => each.displayIndex === displayIndex);
    return {
      displayIndex,
      groupIndex,
      customPhotoIndex: isFreezer ? photoIndex : undefined,
      savedAt: getSavingTime(earlier.map(({ savedAt }) => savedAt)),
    };
  }

  const sameKind = taken.filter((each) => (each.photoMode === PhotoMode.HORIZONTAL) === isFreezer);
  const displayIndex = getHighest(taken, 'displayIndex') + 1;
  const continued = isFreezer ? readPhotos(freezerModule?.photos) : undefined;
  const groupIndex = continued?.groupIndex ?? getHighest(sameKind, 'groupIndex') + 1;
  if (!isFreezer) return { displayIndex, groupIndex };

  const sameFreezer = sameKind.filter((each) => each.groupIndex === groupIndex);
  return {
    displayIndex,
    groupIndex,
    customPhotoIndex: getHighest(sameFreezer, 'photoIndex') + 1,
  };
}

const readPhotos = (photos: CapturedPhoto[] = []) =>
  photos.map(({ uri }) => readPhotoFileName(uri)).find(Boolean);

const getHighest = (
  pieces: PhotoFileNamePieces[],
  name: 'displayIndex' | 'groupIndex' | 'photoIndex',
) => Math.max(0, ...pieces.map((each) => each[name]));
