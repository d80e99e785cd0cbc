import { Extrapolation, interpolate, type SharedValue } from 'react-native-reanimated';

/** The scroll offsets between which what lies above a list fades out. */
export const OPACITY_INPUT = [0, 25];
/** The scroll offsets between which it loses its height. */
export const HEIGHT_INPUT = [15, 50];

/** The value at this offset; beyond the given offsets it stays as it is at their ends. */
export function foldWithScroll(
  scrollOffset: SharedValue<number>,
  input: number[],
  output: number[],
): number {
  'worklet';
  return interpolate(scrollOffset.get(), input, output, Extrapolation.CLAMP);
}
