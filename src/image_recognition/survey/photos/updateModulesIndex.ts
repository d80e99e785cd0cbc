import { PhotoMode } from '@/image_recognition/state/enums/modules';
import type { CapturedModule } from '@/image_recognition/state/records/CapturedModule';
import { renumberModules } from '@/image_recognition/survey/photos/renumberModules';

interface DeletedModule {
  modules: CapturedModule[];
  protocol: PhotoMode;
  /** Its position in the list, from 0. */
  moduleIndex: number;
  /** Its whole chest freezer goes with it. */
  freezerGroup?: boolean;
}

/** The modules that remain after a delete, numbered afresh. */
export function updateModulesIndex(deleted: DeletedModule): CapturedModule[] {
  const { modules, protocol, moduleIndex, freezerGroup = false } = deleted;
  const isWholeFreezer = protocol === PhotoMode.HORIZONTAL && freezerGroup;
  const freezer = isWholeFreezer ? getFreezerPhotos(modules, modules[moduleIndex]) : [];
  return renumberModules(
    modules.filter((module, index) => index !== moduleIndex && !freezer.includes(module)),
  );
}

/** The modules that hold the photos of one chest freezer. */
export const getFreezerPhotos = (modules: CapturedModule[], { freezerIndex }: CapturedModule) =>
  modules.filter(
    (module) => module.protocol === PhotoMode.HORIZONTAL && module.freezerIndex === freezerIndex,
  );
