import { PhotoMode } from '@/image_recognition/state/enums/modules';
import type { CapturedModule } from '@/image_recognition/state/records/CapturedModule';
import {
  readPhotoFileName,
  type PhotoFileNameNumbers,
} from '@/image_recognition/survey/photos/readPhotoFileName';

interface NextPhoto {
  photoMode: PhotoMode;
  /** All names in the module folder. */
  names: string[];
  /** The module that is photographed again. */
  moduleToEdit?: CapturedModule | null;
  /** A photo of the chest freezer to which the next one belongs too. */
  freezerModule?: CapturedModule;
}

/** As `savePictures` takes them. */
interface NextPhotoNumbers {
  displayIndex: number;
  groupIndex: number;
  /** For chest freezers only; the photos of a shelf module are counted from 1. */
  customPhotoIndex?: number;
}

/**
 * The numbers in the file name of the next photo. They come from the names alone: the records are
 * numbered afresh when a module is deleted, and two photos with one number would become one module
 * after a restart.
 */
export function getNextPhotoNumbers(next: NextPhoto): NextPhotoNumbers {
  const { photoMode, names, moduleToEdit, freezerModule } = next;
  const isFreezer = photoMode === PhotoMode.HORIZONTAL;

  const replaced = readModule(moduleToEdit);
  if (replaced) {
    const { displayIndex, groupIndex, photoIndex } = replaced;
    return { displayIndex, groupIndex, customPhotoIndex: isFreezer ? photoIndex : undefined };
  }

  const taken = names.flatMap((name) => readPhotoFileName(name) ?? []);
  const sameKind = taken.filter((each) => (each.photoMode === PhotoMode.HORIZONTAL) === isFreezer);
  const displayIndex = getHighest(taken, 'displayIndex') + 1;
  const continued = isFreezer ? readModule(freezerModule) : undefined;
  const groupIndex = continued?.groupIndex ?? getHighest(sameKind, 'groupIndex') + 1;
  if (!isFreezer) return { displayIndex, groupIndex };

  const sameFreezer = sameKind.filter((each) => each.groupIndex === groupIndex);
  return {
    displayIndex,
    groupIndex,
    customPhotoIndex: getHighest(sameFreezer, 'photoIndex') + 1,
  };
}

const readModule = (module?: CapturedModule | null) =>
  module?.photos.map(({ uri }) => readPhotoFileName(uri)).find(Boolean);

const getHighest = (
  numbers: PhotoFileNameNumbers[],
  name: 'displayIndex' | 'groupIndex' | 'photoIndex',
) => Math.max(0, ...numbers.map((each) => each[name]));
