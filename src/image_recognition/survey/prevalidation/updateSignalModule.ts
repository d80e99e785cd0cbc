import type { CapturedModule } from '@/image_recognition/state/records/CapturedModule';
import { onNextTick } from '@/image_recognition/state/signals/onNextTick';
import { cameraPhotoModules } from '@/image_recognition/state/signals/sessionSignals';

/** Puts a changed module into the list on the next tick, unless it was deleted by then. */
export function updateSignalModule(changed: CapturedModule): void {
  if (!cameraPhotoModules.get().some(({ id }) => id === changed.id)) return;
  onNextTick(() =>
    cameraPhotoModules.set(
      cameraPhotoModules.get().map((module) => (module.id === changed.id ? changed : module)),
    ),
  );
}
