import type { CameraPhysicalDevice, ZoomFactor } from '@/image_recognition/state/enums/camera';
import { onNextTick } from '@/image_recognition/state/signals/onNextTick';
import { currentZoomMode } from '@/image_recognition/state/signals/cameraSignals';

interface ChosenLens {
  cameraPhysicalDevice: CameraPhysicalDevice;
  zoomFactor: ZoomFactor;
}

let saves = 0;

/**
 * Remembers the lens on the next tick. Of several calls before that tick, only the last one counts.
 */
export function saveCurrentZoomMode({ cameraPhysicalDevice, zoomFactor }: ChosenLens): void {
  const save = ++saves;
  void onNextTick(() => {
    if (save === saves) currentZoomMode.set({ device: cameraPhysicalDevice, zoomFactor });
  });
}
