import { PhotoMode } from '@/image_recognition/state/enums/modules';
import type { CapturedModule } from '@/image_recognition/state/records/CapturedModule';
import { renumberModules } from '@/image_recognition/survey/photos/renumberModules';

interface DeletedModule {
  modules: CapturedModule[];
  protocol: PhotoMode;
  /** The module's position in the list, from 0. */
  moduleIndex: number;
  /** Whether the module's whole chest freezer is deleted. */
  freezerGroup?: boolean;
}

/** The modules that remain after one was deleted, with new numbers. */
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
