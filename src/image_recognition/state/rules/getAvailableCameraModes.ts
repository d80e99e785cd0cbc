import { PhotoMode } from '@/image_recognition/state/enums/modules';
import { irParams } from '@/image_recognition/state/signals/sessionSignals';

export const defaultCameraModes: readonly PhotoMode[] = [
  PhotoMode.SUFFICIENT,
  PhotoMode.INSUFFICIENT,
];

/** The capture protocols that the host offers on this visit. */
export function getAvailableCameraModes(): PhotoMode[] {
  const { cameraModeAvailable, isFreezer } = irParams.get()?.configsParsed ?? {};
  const offered = Array.isArray(cameraModeAvailable) ? cameraModeAvailable : [];
  const known = offered.filter((mode) => Object.values(PhotoMode).includes(mode));
  const modes = known.length > 0 ? known : [...defaultCameraModes];
  if (isFreezer && !modes.includes(PhotoMode.HORIZONTAL)) modes.push(PhotoMode.HORIZONTAL);
  return modes;
}
