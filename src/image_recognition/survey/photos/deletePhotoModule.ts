import { PhotoMode } from '@/image_recognition/state/enums/modules';
import type { CapturedModule } from '@/image_recognition/state/records/CapturedModule';
import { onNextTick } from '@/image_recognition/state/signals/onNextTick';
import {
  cameraPhotoModules,
  lastFreezerIndex,
} from '@/image_recognition/state/signals/sessionSignals';
import { removePhoto } from '@/image_recognition/survey/photos/removePhoto';
import {
  getFreezerPhotos,
  updateModulesIndex,
} from '@/image_recognition/survey/photos/updateModulesIndex';

/** Deletes a module with its photos; any but the last photo of a chest freezer takes all of them. */
export async function deletePhotoModule(module: CapturedModule): Promise<void> {
  const modules = cameraPhotoModules.get();
  const stored = modules.find(({ id }) => id === module.id);
  if (!stored) return;

  if (module.protocol !== PhotoMode.HORIZONTAL) {
    await removeModulePhotos([module]);
    removeFromList(module);
    return;
  }

  const freezer = getFreezerPhotos(modules, stored);
  const isLast = freezer.at(-1)?.freezerPhotoIndex === module.freezerPhotoIndex;
  await removeModulePhotos(isLast ? [module] : freezer);
  onNextTick(() => removeFromList(module, !isLast));
  if (!isLast || freezer.length === 1) {
    setTimeout(() => lastFreezerIndex.set(lastFreezerIndex.get() - 1), 1);
  }
}

async function removeModulePhotos(modules: CapturedModule[]): Promise<void> {
  for (const { uri } of modules.flatMap(({ photos }) => photos)) await removePhoto(uri);
}

/** Reads the list anew: a validation may have changed it while the photos were removed. */
function removeFromList({ id, protocol }: CapturedModule, freezerGroup?: boolean): void {
  const modules = cameraPhotoModules.get();
  const moduleIndex = modules.findIndex((module) => module.id === id);
  if (moduleIndex < 0) return;
  cameraPhotoModules.set(updateModulesIndex({ modules, protocol, moduleIndex, freezerGroup }));
}
