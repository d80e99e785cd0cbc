import { Extrapolation, interpolate, type SharedValue } from 'react-native-reanimated';

/** The scroll offsets between which the header above a list fades out. */
export const OPACITY_INPUT = [0, 25];
/** The scroll offsets between which that header loses its height. */
export const HEIGHT_INPUT = [15, 50];

/** Turns the scroll offset into a value between the given ones, and never beyond them. */
export function foldWithScroll(
  scrollOffset: SharedValue<number>,
  input: number[],
  output: number[],
): number {
  'worklet';
  return interpolate(scrollOffset.get(), input, output, Extrapolation.CLAMP);
}
