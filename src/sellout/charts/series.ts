import type { HistoryPoint } from '@/sellout/api/selloutRecords';
import { DEFAULT_COLORS, Y_AXIS_MARGIN_FACTOR } from '@/sellout/charts/chartConstants';

export interface ChartPoint {
  /** The period's position, not its name, because two periods may have the same name. */
  x: number;
  y: number;
}

/** One figure of the history, on a scale of its own. */
export interface ChartSeries {
  key: string;
  color: string;
  /**
   * The line's points, with values from 0 to 1. Where a number is missing, a new segment begins.
   */
  normalizedSegments: ChartPoint[][];
  /** The raw values that 0 and 1 stand for. */
  rawMin: number;
  rawMax: number;
}

type PointValue = HistoryPoint['pointValue'];

export const getKeys = (pointValue: PointValue): string[] => Object.keys(pointValue);

const getNumbers = (points: HistoryPoint[], key: string): number[] =>
  points.flatMap(({ pointValue }) => {
    const value = pointValue[key];
    return typeof value === 'number' ? value : [];
  });

/** The names of the figures that have any numbers. */
const getDrawableKeys = (points: HistoryPoint[]): string[] =>
  [...new Set(points.flatMap(({ pointValue }) => getKeys(pointValue)))].filter(
    (key) => getNumbers(points, key).length > 0,
  );

/** Leaves only as many figures as there are colours to tell them apart. */
export function limitPointValues(points: HistoryPoint[]): HistoryPoint[] {
  const kept = new Set(getDrawableKeys(points).slice(0, DEFAULT_COLORS.length));
  return points.map((point) => ({
    ...point,
    pointValue: Object.fromEntries(
      Object.entries(point.pointValue).filter(([key]) => kept.has(key)),
    ),
  }));
}

/** The raw values at the chart's bottom and top; they differ even if all values are the same. */
export function computeYDomain(values: number[]): { min: number; max: number } {
  if (values.length === 0) return { min: 0, max: 1 };
  const min = Math.min(...values);
  const max = Math.max(...values);
  if (min < max) return { min, max };
  if (min === 0) return { min: 0, max: 1 };
  const margin = Math.abs(min) * Y_AXIS_MARGIN_FACTOR;
  return { min: min - margin, max: max + margin };
}

/** The line of one figure, interrupted at periods without a number. */
export function buildSegments(points: HistoryPoint[], key: string): ChartPoint[][] {
  const segments: ChartPoint[][] = [[]];
  points.forEach(({ pointValue }, x) => {
    const y = pointValue[key];
    if (typeof y === 'number') segments[segments.length - 1].push({ x, y });
    else segments.push([]);
  });
  return segments.filter((segment) => segment.length > 0);
}

export const normalizeSegment = (
  segment: ChartPoint[],
  rawMin: number,
  rawMax: number,
): ChartPoint[] => segment.map(({ x, y }) => ({ x, y: (y - rawMin) / (rawMax - rawMin) }));

/** One figure of the points on a scale from 0 to 1. */
export function buildSeries(points: HistoryPoint[], key: string, color: string): ChartSeries {
  const { min: rawMin, max: rawMax } = computeYDomain(getNumbers(points, key));
  const normalizedSegments = buildSegments(points, key).map((segment) =>
    normalizeSegment(segment, rawMin, rawMax),
  );
  return { key, color, normalizedSegments, rawMin, rawMax };
}

export const buildAllSeries = (points: HistoryPoint[], colors: string[]): ChartSeries[] =>
  getDrawableKeys(points).map((key, index) =>
    buildSeries(points, key, colors[index % colors.length]),
  );

/** Finds the figure's name even if it is written with other capitals or blanks. */
export function resolveIndicatorKey(selected: string, pointValue: PointValue): string {
  const simplify = (name: string) => name.trim().toLowerCase();
  const keys = getKeys(pointValue);
  if (keys.includes(selected)) return selected;
  return keys.find((key) => simplify(key) === simplify(selected)) ?? selected;
}
