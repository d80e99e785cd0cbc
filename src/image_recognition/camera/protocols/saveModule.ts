import { getModuleToReplace } from '@/image_recognition/camera/protocols/getModuleToReplace';
import { clearAppCache } from '@/image_recognition/files/clearAppCache';
import { formatFilePhotoPath } from '@/image_recognition/files/photoPaths';
import {
  getLastFreezerModule,
  storeCurrentFreezerModule,
} from '@/image_recognition/state/capture/freezerModules';
import { storeSufficientDistanceModule } from '@/image_recognition/state/capture/shelfModules';
import { PhotoMode } from '@/image_recognition/state/enums/modules';
import {
  currentModule,
  keepCurrentFreezerModule,
  moduleToEdit,
} from '@/image_recognition/state/signals/sessionSignals';
import { useCameraPreviewStore } from '@/image_recognition/state/stores/useCameraPreviewStore';
import { editPhoto } from '@/image_recognition/survey/photos/editPhoto';
import { storeCapturedPhotos } from '@/image_recognition/survey/photos/storeCapturedPhotos';

interface ConfirmedPhoto {
  photoMode: PhotoMode;
  photoUri: string;
}

interface ConfirmedModule extends ConfirmedPhoto {
  /** Leaves for photo validation. */
  onSave(): void;
  /** Returns to the camera for the next photo of the chest freezer. */
  onKeepTakingPhotos(savedPath: string): void;
}

/**
 * Stores a confirmed single photo or chest-freezer photo and makes its module one of the survey's.
 * Answers the photo's new path, but for a module that was photographed again. When it fails, the
 * photo lies where it was and nothing has changed.
 */
export async function saveModule(confirmed: ConfirmedModule): Promise<string | undefined> {
  const { photoMode, onSave, onKeepTakingPhotos } = confirmed;
  const savedPath = await saveModulePhoto(confirmed);
  updateCurrentModulePhoto({ photoPath: savedPath });
  void clearAppCache();

  const replaced = getModuleToReplace();
  if (replaced) {
    await editPhoto(replaced, photoMode);
    forgetCurrentModule();
    onSave();
    return undefined;
  }
  moduleToEdit.set(null);
  if (photoMode === PhotoMode.SUFFICIENT) saveModuleSufficientDistance({ onSave });
  if (photoMode === PhotoMode.HORIZONTAL) {
    saveModuleFreezer({ onKeepTakingPhotos: () => onKeepTakingPhotos(savedPath) });
  }
  return savedPath;
}

/** Answers where the photo lies in the survey item's folder. */
export async function saveModulePhoto({ photoMode, photoUri }: ConfirmedPhoto): Promise<string> {
  const [{ uri }] = await storeCapturedPhotos({
    protocol: photoMode,
    photos: [{ uri: photoUri }],
    moduleToEdit: getModuleToReplace(),
    freezerModule: keepCurrentFreezerModule.get() ? getLastFreezerModule() : undefined,
  });
  return uri;
}

export function updateCurrentModulePhoto({ photoPath }: { photoPath: string }): void {
  const module = currentModule.get() ?? useCameraPreviewStore.getState().cameraPreview;
  if (!module) return;
  const photos = [{ uri: formatFilePhotoPath(photoPath) }, ...module.photos.slice(1)];
  currentModule.set({ ...module, photos });
}

export function saveModuleSufficientDistance({ onSave }: Pick<ConfirmedModule, 'onSave'>): void {
  storeSufficientDistanceModule();
  forgetCurrentModule();
  onSave();
}

export function saveModuleFreezer({ onKeepTakingPhotos }: { onKeepTakingPhotos(): void }): void {
  storeCurrentFreezerModule();
  onKeepTakingPhotos();
}

/** Whoever gives up the module under capture deletes its photos, which are the survey's now. */
const forgetCurrentModule = () => currentModule.set(null);
