import { getModuleToReplace } from '@/image_recognition/camera/protocols/getModuleToReplace';
import { clearAppCache } from '@/image_recognition/files/clearAppCache';
import { finishInsufficientDistanceModuleSignals } from '@/image_recognition/state/capture/cameraResets';
import { getNextModuleIndex } from '@/image_recognition/state/capture/getNextModuleIndex';
import { PhotoMode, ValidationStatus } from '@/image_recognition/state/enums/modules';
import type {
  CapturedModule,
  CapturedPhoto,
} from '@/image_recognition/state/records/CapturedModule';
import { buildModuleTags } from '@/image_recognition/state/rules/buildModuleTags';
import {
  cameraPhotoModules,
  currentModule,
} from '@/image_recognition/state/signals/sessionSignals';
import { useModuleStore } from '@/image_recognition/state/stores/useModuleStore';
import { removePhoto } from '@/image_recognition/survey/photos/removePhoto';
import { storeCapturedPhotos } from '@/image_recognition/survey/photos/storeCapturedPhotos';

const MIN_PHOTOS = 2;
const protocol = PhotoMode.INSUFFICIENT;

let isFinishing = false;

/**
 * Stores the stitched module and makes it one of the survey's. With fewer than two photos, or while
 * the module is already being stored, nothing happens. When it fails, nothing has changed.
 */
export async function finishInsufficientDistanceModule({
  onFinish,
}: {
  /** Leaves for photo validation. */
  onFinish(): void;
}): Promise<void> {
  const module = currentModule.get();
  if (isFinishing || !module || module.photos.length < MIN_PHOTOS) return;
  isFinishing = true;
  try {
    const replaced = getModuleToReplace();
    const photos = await storeCapturedPhotos({
      protocol,
      photos: module.photos,
      moduleToEdit: replaced,
    });
    void clearAppCache();
    if (replaced) await replaceModule(replaced, { ...module, photos });
    else addModule(module, photos);
    finishInsufficientDistanceModuleSignals();
  } finally {
    isFinishing = false;
  }
  onFinish();
}

function addModule(module: CapturedModule, photos: CapturedPhoto[]): void {
  const moduleIndex = getNextModuleIndex();
  cameraPhotoModules.set([...cameraPhotoModules.get(), { ...module, photos, moduleIndex }]);
  useModuleStore.getState().finishInsufficientDistanceModule(photos);
}

async function replaceModule(
  { id: replacedId, photos: oldPhotos }: CapturedModule,
  { id, photos, metadata }: CapturedModule,
): Promise<void> {
  const replace = (module: CapturedModule): CapturedModule => {
    // What the service knows of the old photos doesn't hold for the new ones.
    const { jobPk, validationProblems, ...kept } = module;
    const tags = buildModuleTags(metadata?.cameraLensType, protocol);
    const validationStatus = ValidationStatus.NOT_PROCESSED;
    return { ...kept, id, photos, protocol, validationStatus, metadata, tags };
  };
  cameraPhotoModules.set(
    cameraPhotoModules.get().map((each) => (each.id === replacedId ? replace(each) : each)),
  );
  for (const { uri } of oldPhotos) await removePhoto(uri);
}
