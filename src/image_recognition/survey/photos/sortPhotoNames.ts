import { THUMB_SUFFIX } from '@/image_recognition/files/PhotoPathUtils';
import {
  readPhotoFileName,
  type PhotoFileNameNumbers,
} from '@/image_recognition/survey/photos/readPhotoFileName';

export interface NamedPhoto extends PhotoFileNameNumbers {
  name: string;
  /** Local time; it sorts as text. */
  savedAt: string;
}

/** The photos in a module folder: a list for each module, both in the order of their numbers. */
export function sortPhotoNames(names: string[]): NamedPhoto[][] {
  const modules = new Map<number, NamedPhoto[]>();
  for (const name of names) {
    const numbers = name.includes(THUMB_SUFFIX) ? undefined : readPhotoFileName(name);
    if (!numbers) continue;
    const savedAt = /\d{4}(-\d\d){5}(?=\.jpg$)/.exec(name)?.[0] ?? '';
    const module = modules.get(numbers.displayIndex) ?? [];
    modules.set(numbers.displayIndex, [...module, { ...numbers, name, savedAt }]);
  }
  return [...modules.keys()]
    .sort((one, other) => one - other)
    .map((displayIndex) => leaveOutReplaced(modules.get(displayIndex)!));
}

/**
 * A module that was being photographed again when the app ended has old photos beside new ones. Its
 * first photo is saved last, so the newest of these begins the newest photos that are complete.
 */
function leaveOutReplaced(photos: NamedPhoto[]): NamedPhoto[] {
  const firstIndex = Math.min(...photos.map(({ photoIndex }) => photoIndex));
  const oldestFirst = photos.sort(
    (one, other) => one.savedAt.localeCompare(other.savedAt) || one.photoIndex - other.photoIndex,
  );
  const start = oldestFirst.findLastIndex(({ photoIndex }) => photoIndex === firstIndex);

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
