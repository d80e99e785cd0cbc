import { getFileName } from '@/image_recognition/files/photoPaths';
import { THUMB_SUFFIX } from '@/image_recognition/files/PhotoPathUtils';
import { PhotoMode } from '@/image_recognition/state/enums/modules';
import {
  readPhotoFileName,
  type PhotoFileNamePieces,
} from '@/image_recognition/survey/photos/readPhotoFileName';

export interface NamedPhoto extends PhotoFileNamePieces {
  /** Or its path, as it was given. */
  name: string;
}

/**
 * The photos of a survey item, by their names or paths: a list for each module, both in the order of
 * their numbers.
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
 * A module that was being photographed again when the app ended has old photos beside new ones. Its
 * first photo is saved last, so the newest of these begins the newest photos that are complete. It is
 * removed first, so a stitched module without it was being deleted.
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
