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
  /** Opens photo validation. */
  onSave(): void;
  /** Returns to the camera for the next photo of the chest freezer. */
  onKeepTakingPhotos(savedPath: string): void;
}

/**
 * Stores the confirmed photo of a shelf or chest freezer and adds its module to the survey. Answers
 * the photo's new path, but undefined for a module that was photographed again. If storing the
 * photo fails, it stays where it was and nothing has changed.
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

/** Stores the photo in the survey item's folder and answers its path there. */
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

/**
 * Without this, discarding the unfinished module would delete photos that now belong to the survey.
 */
const forgetCurrentModule = () => currentModule.set(null);
