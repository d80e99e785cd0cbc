import { PhotoMode } from '@/image_recognition/state/enums/modules';
import { cameraPhotoModules } from '@/image_recognition/state/signals/sessionSignals';

/** The number that the next shelf module gets. */
export const getNextModuleIndex = (modules = cameraPhotoModules.get()): number =>
  modules.filter(({ protocol }) => protocol !== PhotoMode.HORIZONTAL).length + 1;
