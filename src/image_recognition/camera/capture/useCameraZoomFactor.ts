import { currentZoomMode } from '@/image_recognition/state/signals/cameraSignals';
import { useSignal } from '@/services/useSignal';

/** The lens in use. */
export const useCameraZoomFactor = () => useSignal(currentZoomMode);
