import { saveCurrentModule } from '@/image_recognition/state/capture/cameraSetters';
import { currentModule } from '@/image_recognition/state/signals/sessionSignals';
import { useSignal } from '@/services/useSignal';

/** The module that is being photographed. */
export function useCurrentModule() {
  const module = useSignal(currentModule);
  const lastPhoto = module?.photos.at(-1);
  return {
    currentModule: module,
    hasCurrentModulePhotos: !!lastPhoto,
    lastPhoto,
    updateCurrentModule: saveCurrentModule,
  };
}
