import { PhotoMode, ValidationStatus } from '@/image_recognition/state/enums/modules';
import type { CapturedModule } from '@/image_recognition/state/records/CapturedModule';
import { getFreezerPhotos } from '@/image_recognition/survey/photos/updateModulesIndex';

/** An upload still needs the module's photos. */
export const canDeleteModule = ({ validationStatus }: CapturedModule): boolean =>
  validationStatus !== ValidationStatus.UPLOADING;

/** Only the last photo of a chest freezer can be taken again. */
export function canEditModule(module: CapturedModule, modules: CapturedModule[]): boolean {
  if (!canDeleteModule(module)) return false;
  if (module.protocol !== PhotoMode.HORIZONTAL) return true;
  const last = getFreezerPhotos(modules, module).at(-1);
  return last?.freezerPhotoIndex === module.freezerPhotoIndex;
}

interface Labels {
  module: string;
  freezer: string;
}

export function getLabelTitle(
  module: CapturedModule,
  modules: CapturedModule[],
  labels: Labels,
): string {
  const { protocol, moduleIndex, freezerIndex, freezerPhotoIndex } = module;
  if (protocol !== PhotoMode.HORIZONTAL) return `${labels.module} ${moduleIndex}`;
  const { length } = getFreezerPhotos(modules, module);
  const photo = length > 1 ? ` - ${freezerPhotoIndex}/${length}` : '';
  return `${labels.freezer} ${freezerIndex}${photo}`;
}
