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
  /** All file names in the module folder. */
  names: string[];
  /** The stored photos of the stitched module that the next photo joins. */
  stitchedPhotos?: CapturedPhoto[];
  /** The module that is photographed again. */
  moduleToEdit?: CapturedModule | null;
  /** An earlier photo of the chest freezer that the next photo shows, too. */
  freezerModule?: CapturedModule;
}

/** The numbers that `savePictures` takes. */
interface NextPhotoNumbers {
  displayIndex: number;
  groupIndex: number;
  /**
   * The number of a chest-freezer photo or a later stitched one; other photos are counted from 1.
   */
  customPhotoIndex?: number;
  savedAt?: string;
}

/**
 * The numbers in the file name of the next photo. They follow from the stored names, not from the
 * list of modules, which is numbered anew when a module is deleted: two modules with one number
 * would become a single module after a restart.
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
