import type { ImageStyle, TextStyle, ViewStyle } from 'react-native';
import type { Theme, ThemeMode } from '@/ui/theme/Theme';
import { ZIndex } from '@/ui/theme/ZIndex';

export const DEFAULT_DOT_SIZE = 8;
/** A sheet above the mask needs this plus one. */
export const DEFAULT_MASK_Z_INDEX = ZIndex.BACKDROP;
export const TOUCHABLE_ACTIVE_OPACITY = 0.6;
export const TOUCHABLE_DISABLED_OPACITY = 1;

/** Base of each component's `Styles`, which turns the theme into the component's style table. */
export abstract class StylesFactory {
  constructor(
    readonly theme: Theme,
    readonly mode: ThemeMode = 'light',
  ) {}

  abstract get(): Record<string, ViewStyle | TextStyle | ImageStyle>;
}

/** One to four lengths, in the order of the CSS shorthand. */
export function padding(first: number, second = first, third?: number, fourth = second) {
  // Written like this, a later style can still change a single side.
  if (third === undefined) return { paddingVertical: first, paddingHorizontal: second };
  return {
    paddingTop: first,
    paddingRight: second,
    paddingBottom: third,
    paddingLeft: fourth,
  };
}

/** One to four lengths, in the order of the CSS shorthand. */
export function margin(first: number, second = first, third?: number, fourth = second) {
  if (third === undefined) return { marginVertical: first, marginHorizontal: second };
  return { marginTop: first, marginRight: second, marginBottom: third, marginLeft: fourth };
}

export function size(width: number, height: number) {
  return { width, height };
}

export function ellipse(diameter: number) {
  return { ...size(diameter, diameter), borderRadius: diameter / 2 };
}
