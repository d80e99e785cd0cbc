import { ScreenOrientation, SensorOrientation } from '@/image_recognition/state/enums/camera';

const { PORTRAIT, PORTRAIT_UPSIDEDOWN, LANDSCAPE_LEFT, LANDSCAPE_RIGHT } = ScreenOrientation;

export const isLandscapeLeft = (orientation: ScreenOrientation): boolean =>
  orientation === LANDSCAPE_LEFT;

export const isLandscapeRight = (orientation: ScreenOrientation): boolean =>
  orientation === LANDSCAPE_RIGHT;

export const isLandscapeOrientation = (orientation: ScreenOrientation): boolean =>
  isLandscapeLeft(orientation) || isLandscapeRight(orientation);

/** Also true for a phone that lies flat. */
export const isPortraitOrientation = (orientation: ScreenOrientation): boolean =>
  !isLandscapeOrientation(orientation);

export const isSufficientDistanceValidOrientation = (orientation: ScreenOrientation): boolean =>
  orientation === PORTRAIT || isLandscapeOrientation(orientation);

/** Where there is a motion sensor, its reading counts instead of the reported orientation. */
export function isFreezerValidOrientation(
  orientation: ScreenOrientation,
  sensorOrientation: SensorOrientation = SensorOrientation.NOT_AVAILABLE,
): boolean {
  if (sensorOrientation !== SensorOrientation.NOT_AVAILABLE) {
    // The sensor calls right what the reported orientation calls left.
    return sensorOrientation === SensorOrientation.LANDSCAPE_RIGHT;
  }
  const invalid: ScreenOrientation[] = [PORTRAIT, PORTRAIT_UPSIDEDOWN, LANDSCAPE_RIGHT];
  return !invalid.includes(orientation);
}
