import {
  isFreezerValidOrientation,
  isLandscapeRight,
} from '@/image_recognition/camera/device/orientationRules';
import { Landscape, type ScreenOrientation } from '@/image_recognition/state/enums/camera';

/** A phone that lies flat counts as held over a freezer, with its top to the left. */
export function getLandscapeSide(orientation: ScreenOrientation): Landscape | undefined {
  if (isLandscapeRight(orientation)) return Landscape.RIGHT;
  return isFreezerValidOrientation(orientation) ? Landscape.LEFT : undefined;
}
