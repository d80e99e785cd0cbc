const RESISTANCE_POWER = 0.7;
const RESISTANCE_FACTOR = 0.65;

/** The values that the slider reaches, the lowest at its foot. */
export interface ExposureRange {
  lowest: number;
  highest: number;
  /** What the values are rounded to. */
  step?: number;
}

export function clamp(value: number, least: number, most: number): number {
  'worklet';
  return Math.min(Math.max(value, least), most);
}

export function getExposureRange(min: number, max: number, step?: number): ExposureRange {
  return { lowest: Math.min(min, max), highest: Math.max(min, max), step };
}

/** A device with a single value has a range all the same, so that nothing is divided by 0. */
function getSpan({ lowest, highest }: ExposureRange): number {
  'worklet';
  return highest - lowest || 1;
}

/** How far the thumb lies below the top of its travel. */
export function getThumbOffset(value: number, range: ExposureRange, travel: number): number {
  'worklet';
  const share = (clamp(value, range.lowest, range.highest) - range.lowest) / getSpan(range);
  return (1 - share) * travel;
}

export function getExposureAt(thumbOffset: number, range: ExposureRange, travel: number): number {
  'worklet';
  const { lowest, highest, step } = range;
  const value = lowest + (1 - thumbOffset / travel) * getSpan(range);
  return clamp(step ? Math.round(value / step) * step : value, lowest, highest);
}

/** The further a finger goes, the less each further point counts. */
export function dampDrag(distance: number): number {
  'worklet';
  return Math.sign(distance) * Math.abs(distance) ** RESISTANCE_POWER * RESISTANCE_FACTOR;
}
