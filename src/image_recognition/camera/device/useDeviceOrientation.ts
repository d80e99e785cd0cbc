import { ScreenOrientation } from '@/image_recognition/state/enums/camera';
import { appOrientation } from '@/image_recognition/state/signals/sessionSignals';
import { useSignal } from '@/services/useSignal';

const { PORTRAIT, UNKNOWN } = ScreenOrientation;

/** How the phone is held; upright until that is known. */
export function useDeviceOrientation() {
  const orientation = useSignal(appOrientation);
  return { orientation: !orientation || orientation === UNKNOWN ? PORTRAIT : orientation };
}
