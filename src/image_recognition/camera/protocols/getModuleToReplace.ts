import type { CapturedModule } from '@/image_recognition/state/records/CapturedModule';
import { cameraPhotoModules, moduleToEdit } from '@/image_recognition/state/signals/sessionSignals';

/**
 * The module that is being photographed again. Undefined if it was deleted meanwhile: the photos
 * then make a new module.
 */
export function getModuleToReplace(): CapturedModule | undefined {
  const id = moduleToEdit.get()?.id;
  return id ? cameraPhotoModules.get().find((module) => module.id === id) : undefined;
}
