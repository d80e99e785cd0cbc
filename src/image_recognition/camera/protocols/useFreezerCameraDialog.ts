import {
  isVisibleFreezerCameraDialog,
  keepCurrentFreezerModule,
} from '@/image_recognition/state/signals/sessionSignals';
import { useSignal } from '@/services/useSignal';

const hide = () => isVisibleFreezerCameraDialog.set(false);
const setKeepCurrentModule = (isKept: boolean) => keepCurrentFreezerModule.set(isKept);

/** The question whether the next photo belongs to the same chest freezer. */
export const useFreezerCameraDialog = () => ({
  isVisible: useSignal(isVisibleFreezerCameraDialog),
  hide,
  setKeepCurrentModule,
});
