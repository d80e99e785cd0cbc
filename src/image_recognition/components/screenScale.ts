import { Dimensions, PixelRatio } from 'react-native';

// Read only once: sizes stay the same when the phone is turned.
const { width: SCREEN_WIDTH, height: SCREEN_HEIGHT } = Dimensions.get('window');

/** The screen size in points for which the layouts were drawn. */
const REFERENCE_WIDTH = 375;
const REFERENCE_HEIGHT = 812;

type Dimension = 'width' | 'height';

export function defaultScale(size: number, dimension: Dimension = 'height'): number {
  return PixelRatio.roundToNearestPixel(
    dimension === 'height'
      ? (size * SCREEN_HEIGHT) / REFERENCE_HEIGHT
      : (size * SCREEN_WIDTH) / REFERENCE_WIDTH,
  );
}

export const horizontalScale = (size: number, dimension: Dimension = 'width'): number =>
  defaultScale(size, dimension);

export const verticalScale = (size: number, dimension: Dimension = 'height'): number =>
  defaultScale(size, dimension);

export const normalize = horizontalScale;

/** Scales a font size by only a part (`factor`) of the difference between the screens' widths. */
export const fontScale = (size: number, factor = 0.5): number =>
  size + (horizontalScale(size) - size) * factor;

/** For example 90, "90" or "90%". */
type Percentage = number | string;

const parsePercentage = (percentage: Percentage): number => parseFloat(String(percentage));

export const widthPercentageToDP = (percentage: Percentage): number =>
  PixelRatio.roundToNearestPixel((SCREEN_WIDTH * parsePercentage(percentage)) / 100);

export const heightPercentageToDP = (percentage: Percentage): number =>
  PixelRatio.roundToNearestPixel((SCREEN_HEIGHT * parsePercentage(percentage)) / 100);

/** The given share of the screen's width, rounded down to whole points. */
export const widthPercentageToViewPortRelative = (percentage: Percentage): number =>
  Math.floor((SCREEN_WIDTH / 100) * parsePercentage(percentage));

/** The given share of the screen's height, rounded down to whole points. */
export const heightPercentageToViewPortRelative = (percentage: Percentage): number =>
  Math.floor((SCREEN_HEIGHT / 100) * parsePercentage(percentage));
