import { cameraPhotoModules } from '@/image_recognition/state/signals/sessionSignals';
import { useSignal } from '@/services/useSignal';

/** The survey's modules in the order in which they were captured. */
export function useCameraPhotoModules() {
  const modules = useSignal(cameraPhotoModules);
  const lastModulePhoto = modules.at(-1)?.photos.at(0);
  return { modules, lastModulePhoto, hasLastPhoto: !!lastModulePhoto };
}
