import { ScreenOrientation, SensorOrientation } from '@/image_recognition/state/enums/camera';

const { PORTRAIT, PORTRAIT_UPSIDEDOWN, LANDSCAPE_LEFT, LANDSCAPE_RIGHT } = ScreenOrientation;

export const isLandscapeLeft = (orientation: ScreenOrientation): boolean =>
  orientation === LANDSCAPE_LEFT;

export const isLandscapeRight = (orientation: ScreenOrientation): boolean =>
  orientation === LANDSCAPE_RIGHT;

export const isLandscapeOrientation = (orientation: ScreenOrientation): boolean =>
  isLandscapeLeft(orientation) || isLandscapeRight(orientation);

/** A phone that lies flat counts as well. */
export const isPortraitOrientation = (orientation: ScreenOrientation): boolean =>
  !isLandscapeOrientation(orientation);

export const isSufficientDistanceValidOrientation = (orientation: ScreenOrientation): boolean =>
  orientation === PORTRAIT || isLandscapeOrientation(orientation);

/** What the motion sensor says wins over the orientation of the screen. */
export function isFreezerValidOrientation(
  orientation: ScreenOrientation,
  sensorOrientation: SensorOrientation = SensorOrientation.NOT_AVAILABLE,
): boolean {
  if (sensorOrientation !== SensorOrientation.NOT_AVAILABLE) {
    // The sensor's right is the screen's left.
    return sensorOrientation === SensorOrientation.LANDSCAPE_RIGHT;
  }
  const invalid: ScreenOrientation[] = [PORTRAIT, PORTRAIT_UPSIDEDOWN, LANDSCAPE_RIGHT];
  return !invalid.includes(orientation);
}
