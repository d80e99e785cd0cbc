import {
  isFreezerValidOrientation,
  isLandscapeLeft,
  isLandscapeOrientation,
} from '@/image_recognition/camera/device/orientationRules';
import type { PhotoMode } from '@/image_recognition/state/enums/modules';
import * as session from '@/image_recognition/state/signals/sessionSignals';
import { useSignal } from '@/services/useSignal';

/**
 * Whether a photo can be taken: the phone is held as the protocol needs it, and no question is
 * open.
 */
export function useCanCapture(photoMode: PhotoMode): boolean {
  const orientation = useSignal(session.appOrientation);
  const sensor = useSignal(session.sensorOrientation);
  const isThirdPhotoAsked = useSignal(session.isVisibleThirdPhotoDialog);
  const isFreezerAsked = useSignal(session.isVisibleFreezerCameraDialog);

  const rules: Record<PhotoMode, boolean> = {
    SUFFICIENT: true,
    INSUFFICIENT: !isThirdPhotoAsked && isLandscapeOrientation(orientation),
    HORIZONTAL:
      !isFreezerAsked &&
      (isLandscapeLeft(orientation) || isFreezerValidOrientation(orientation, sensor)),
  };
  return rules[photoMode];
}
