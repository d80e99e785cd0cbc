import { getFileName } from '@/image_recognition/files/photoPaths';
import { THUMB_SUFFIX } from '@/image_recognition/files/PhotoPathUtils';
import { PhotoMode } from '@/image_recognition/state/enums/modules';
import {
  readPhotoFileName,
  type PhotoFileNamePieces,
} from '@/image_recognition/survey/photos/readPhotoFileName';

export interface NamedPhoto extends PhotoFileNamePieces {
  /** The photo's name or path, as it was given. */
  name: string;
}

/**
 * Sorts the photos of a survey item by their names or paths: one list for each module, all in the
 * order of their numbers.
 */
export function sortPhotoNames(names: string[]): NamedPhoto[][] {
  const modules = new Map<number, NamedPhoto[]>();
  for (const name of names) {
    const pieces = getFileName(name).includes(THUMB_SUFFIX) ? undefined : readPhotoFileName(name);
    if (!pieces) continue;
    const module = modules.get(pieces.displayIndex) ?? [];
    modules.set(pieces.displayIndex, [...module, { ...pieces, name }]);
  }
  return [...modules.keys()]
    .sort((one, other) => one - other)
    .map((displayIndex) => leaveOutReplaced(modules.get(displayIndex)!))
    .filter((module) => module.length > 0);
}

/**
 * Keeps the newest complete photos of a module; older ones can lie beside them if the app ended
 * while the module was photographed again. The first photo is saved last, so the newest first photo
 * shows which photos are complete. It is also removed first: a stitched module without a first
 * photo was being deleted.
 */
function leaveOutReplaced(photos: NamedPhoto[]): NamedPhoto[] {
  const oldestFirst = photos.sort(
    (one, other) => one.savedAt.localeCompare(other.savedAt) || one.photoIndex - other.photoIndex,
  );
  const start = oldestFirst.findLastIndex(
    ({ photoMode, photoIndex }) => photoMode !== PhotoMode.INSUFFICIENT || photoIndex === 1,
  );
  if (start < 0) return [];

  const module: NamedPhoto[] = [];
  for (const photo of oldestFirst.slice(start)) {
    const isOfNextAttempt = module.some(
      ({ photoIndex, photoMode }) =>
        photoIndex === photo.photoIndex || photoMode !== photo.photoMode,
    );
    if (isOfNextAttempt) break;
    module.push(photo);
  }
  return module.sort((one, other) => one.photoIndex - other.photoIndex);
}
