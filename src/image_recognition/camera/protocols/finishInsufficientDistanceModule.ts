import { getModuleToReplace } from '@/image_recognition/camera/protocols/getModuleToReplace';
import { clearAppCache } from '@/image_recognition/files/clearAppCache';
import { finishInsufficientDistanceModuleSignals } from '@/image_recognition/state/capture/cameraResets';
import { getNextModuleIndex } from '@/image_recognition/state/capture/getNextModuleIndex';
import { MIN_STITCHED_PHOTOS } from '@/image_recognition/state/capture/shelfModules';
import { PhotoMode, ValidationStatus } from '@/image_recognition/state/enums/modules';
import type { CapturedModule } from '@/image_recognition/state/records/CapturedModule';
import { buildModuleTags } from '@/image_recognition/state/rules/buildModuleTags';
import {
  cameraPhotoModules,
  currentModule,
} from '@/image_recognition/state/signals/sessionSignals';
import { useModuleStore } from '@/image_recognition/state/stores/useModuleStore';
import { removePhoto } from '@/image_recognition/survey/photos/removePhoto';

const protocol = PhotoMode.INSUFFICIENT;

/**
 * Adds the stitched module, whose photos are already stored, to the survey, or puts it in the place
 * of the module that was photographed again. Does nothing with fewer than two photos.
 */
export async function finishInsufficientDistanceModule({
  onFinish,
}: {
  /** Opens photo validation. */
  onFinish(): void;
}): Promise<void> {
  const module = currentModule.get();
  if (!module || module.photos.length < MIN_STITCHED_PHOTOS) return;

  const replaced = getModuleToReplace();
  if (replaced) replaceModule(replaced, module);
  else addModule(module);
  finishInsufficientDistanceModuleSignals();
  onFinish();

  void clearAppCache();
  for (const { uri } of replaced?.photos ?? []) await removePhoto(uri);
}

function addModule(module: CapturedModule): void {
  const moduleIndex = getNextModuleIndex();
  cameraPhotoModules.set([...cameraPhotoModules.get(), { ...module, moduleIndex }]);
  useModuleStore.getState().finishInsufficientDistanceModule(module.photos);
}

function replaceModule(replaced: CapturedModule, { id, photos, metadata }: CapturedModule): void {
  const replace = (module: CapturedModule): CapturedModule => {
    // The service's verdict on the old photos doesn't apply to the new ones.
    const { jobPk, validationProblems, ...kept } = module;
    const tags = buildModuleTags(metadata?.cameraLensType, protocol);
    const validationStatus = ValidationStatus.NOT_PROCESSED;
    return { ...kept, id, photos, protocol, validationStatus, metadata, tags };
  };
  cameraPhotoModules.set(
    cameraPhotoModules.get().map((each) => (each.id === replaced.id ? replace(each) : each)),
  );
}
