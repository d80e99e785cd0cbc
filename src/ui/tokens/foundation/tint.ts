import type { Ramp, Step } from '@/ui/tokens/foundation/fillRamp';
import { ramps } from '@/ui/tokens/foundation/ramps';

/** The differences between the palettes. */
export interface Scheme {
  isDark: boolean;
  brand: Ramp;
}

/** Gives the colour for a palette. */
export type Tint = (scheme: Scheme) => string;

export const WHITE = '#FFFFFF';
export const BLACK = '#000000';
export const TRANSPARENT = 'transparent';

export const either =
  (light: string, dark: string): Tint =>
  ({ isDark }) =>
    isDark ? dark : light;

export const always =
  (color: string): Tint =>
  () =>
    color;

export const gray = (light: Step, dark: Step): Tint =>
  either(ramps.grayLightMode[light], ramps.grayDarkMode[dark]);

export const whiteOrGray = (dark: Step): Tint => either(WHITE, ramps.grayDarkMode[dark]);

export const brand =
  (light: Step, dark = light): Tint =>
  ({ isDark, brand: ramp }) =>
    ramp[isDark ? dark : light];

const createHue =
  (ramp: Ramp) =>
  (light: Step, dark = light): Tint =>
    either(ramp[light], ramp[dark]);

export const error = createHue(ramps.error);
export const warning = createHue(ramps.warning);
export const success = createHue(ramps.success);

export const rgba = (rgb: readonly [number, number, number], opacity: number): string =>
  `rgba(${rgb.join(', ')}, ${opacity})`;
