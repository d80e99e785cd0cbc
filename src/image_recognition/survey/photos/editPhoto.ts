import { PhotoMode } from '@/image_recognition/state/enums/modules';
import type { CapturedModule } from '@/image_recognition/state/records/CapturedModule';
import {
  cameraPhotoModules,
  currentModule,
  moduleToEdit,
} from '@/image_recognition/state/signals/sessionSignals';
import { removePhoto } from '@/image_recognition/survey/photos/removePhoto';

/** Puts the module under capture in the place of the one that was photographed again. */
export async function editPhoto(edited: CapturedModule, newProtocol?: PhotoMode): Promise<void> {
  const modules = cameraPhotoModules.get();
  const replacement = currentModule.get();
  // Without new photos the old ones stay.
  if (modules.length === 0 || !replacement) return;

  if (modules.some(({ id }) => id === edited.id)) {
    const { moduleIndex, freezerIndex, freezerPhotoIndex } = edited;
    Object.assign(replacement, { moduleIndex });
    if (edited.protocol === PhotoMode.HORIZONTAL) {
      Object.assign(replacement, { freezerIndex, freezerPhotoIndex });
    }
    if (newProtocol) replacement.protocol = newProtocol;
    cameraPhotoModules.set(
      modules.map((module) => (module.id === edited.id ? { ...replacement } : module)),
    );
  }

  for (const { uri } of edited.photos) await removePhoto(uri);
  moduleToEdit.set(null);
}
