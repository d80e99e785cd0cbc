import { getNextModuleIndex } from '@/image_recognition/state/capture/getNextModuleIndex';
import { JobDisplayType, ValidationStatus } from '@/image_recognition/state/enums/modules';
import { generateV4Uuid } from '@/image_recognition/state/ids/generateV4Uuid';
import type { CapturedModule } from '@/image_recognition/state/records/CapturedModule';
import {
  cameraPhotoModules,
  currentModule,
} from '@/image_recognition/state/signals/sessionSignals';
import { useCameraPreviewStore } from '@/image_recognition/state/stores/useCameraPreviewStore';

export const MIN_STITCHED_PHOTOS = 2;
export const MAX_STITCHED_PHOTOS = 3;

/** Adds the confirmed single-photo module to the survey's modules. */
export function storeSufficientDistanceModule(): void {
  const module = currentModule.get();
  if (!module) return;
  module.moduleIndex = getNextModuleIndex();
  cameraPhotoModules.set([...cameraPhotoModules.get(), module]);
}

/**
 * Adds the confirmed photo to the stitched module, and answers how many photos the module has now.
 */
export function storeInsufficientDistanceModulePhoto(): number {
  const { cameraPreview, setCameraPreview } = useCameraPreviewStore.getState();
  if (!cameraPreview) return 0;

  const module = currentModule.get() ?? createStitchedModule(cameraPreview);
  const { photos } = module;
  const photo = cameraPreview.photos.at(0);
  const isNew = photo && !photos.some(({ uri }) => uri === photo.uri);
  const added = isNew ? [{ uri: photo.uri, landscape: photo.landscape }] : [];
  // A new record, because the open camera doesn't notice a change inside the old one.
  const grown = { ...module, photos: [...photos, ...added] };
  currentModule.set(grown);
  setCameraPreview(null);
  return grown.photos.length;
}

const createStitchedModule = ({
  landscape,
  protocol,
  metadata,
  tags,
}: CapturedModule): CapturedModule => ({
  id: generateV4Uuid(),
  displayType: JobDisplayType.SHELF,
  landscape,
  protocol,
  metadata,
  tags,
  photos: [],
  validationStatus: ValidationStatus.NOT_PROCESSED,
});
