import { PhotoMode } from '@/image_recognition/state/enums/modules';
import type { CapturedModule } from '@/image_recognition/state/records/CapturedModule';

/**
 * Numbers shelf modules and chest freezers from 1 in the order of the list. The records are changed
 * in place, because a running validation holds on to them.
 */
export function renumberModules(modules: CapturedModule[]): CapturedModule[] {
  let shelfModules = 0;
  let freezers = 0;
  let formerIndex: number | undefined;
  for (const module of modules) {
    if (module.protocol !== PhotoMode.HORIZONTAL) {
      module.moduleIndex = ++shelfModules;
      continue;
    }
    if (freezers === 0 || module.freezerIndex !== formerIndex) freezers++;
    formerIndex = module.freezerIndex;
    module.freezerIndex = freezers;
  }
  return modules;
}
