import { sensorOrientation } from '@/image_recognition/state/signals/sessionSignals';
import { useSignal } from '@/services/useSignal';

/** What the gravity sensor says about a phone over a chest freezer. */
export const useDeviceSensorOrientation = () => ({ orientation: useSignal(sensorOrientation) });
