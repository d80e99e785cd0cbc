import {
  isFreezerValidOrientation,
  isLandscapeRight,
} from '@/image_recognition/camera/device/orientationRules';
import { Landscape, type ScreenOrientation } from '@/image_recognition/state/enums/camera';

/**
 * The side to which the phone's top pointed. A phone that lies flat is held over a freezer, where
 * its top points to the left.
 */
export function getLandscapeSide(orientation: ScreenOrientation): Landscape | undefined {
  if (isLandscapeRight(orientation)) return Landscape.RIGHT;
  return isFreezerValidOrientation(orientation) ? Landscape.LEFT : undefined;
}
