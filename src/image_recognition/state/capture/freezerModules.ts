import { PhotoMode } from '@/image_recognition/state/enums/modules';
import type { CapturedModule } from '@/image_recognition/state/records/CapturedModule';
import { onNextTick } from '@/image_recognition/state/signals/onNextTick';
import {
  cameraPhotoModules,
  currentModule,
  isVisibleFreezerCameraDialog,
  keepCurrentFreezerModule,
  lastFreezerIndex,
} from '@/image_recognition/state/signals/sessionSignals';

const getFreezerModules = () =>
  cameraPhotoModules.get().filter(({ protocol }) => protocol === PhotoMode.HORIZONTAL);

export const getLastFreezerModule = (): CapturedModule | undefined => getFreezerModules().at(-1);

/**
 * The freezer number of the next chest-freezer photo. The photo's file name can have another one.
 */
export function getNextFreezerIndex(): number {
  const lastIndex = getLastFreezerModule()?.freezerIndex;
  if (lastIndex && keepCurrentFreezerModule.get()) return lastIndex;
  return Math.max(0, ...getFreezerModules().map(({ freezerIndex = 0 }) => freezerIndex)) + 1;
}

/**
 * Adds the chest-freezer photo to the survey's modules, and asks whether the next photo shows the
 * same freezer.
 */
export function storeCurrentFreezerModule(): void {
  const module = currentModule.get();
  if (!module) return;

  const continued = keepCurrentFreezerModule.get() ? getLastFreezerModule() : undefined;
  const freezerIndex = getNextFreezerIndex();
  const freezerPhotoIndex = (continued?.freezerPhotoIndex ?? 0) + 1;
  onNextTick(() =>
    cameraPhotoModules.set([
      ...cameraPhotoModules.get(),
      { ...module, freezerIndex, freezerPhotoIndex },
    ]),
  );
  if (!continued) lastFreezerIndex.set(freezerIndex + 1);
  isVisibleFreezerCameraDialog.set(true);
  currentModule.set(null);
}
