import type { HistoryPoint } from '@/sellout/api/selloutRecords';
import { DEFAULT_COLORS, Y_AXIS_MARGIN_FACTOR } from '@/sellout/charts/chartConstants';

export interface ChartPoint {
  /** The period's position. Not its name: two periods may share one. */
  x: number;
  y: number;
}

/** One figure of the history, each on a scale of its own. */
export interface ChartSeries {
  key: string;
  color: string;
  /** From 0 to 1. */
  normalizedSegments: ChartPoint[][];
  /** What 0 and 1 stand for. */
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

/** The figures that have numbers at all, in the order in which they come up. */
const getDrawableKeys = (points: HistoryPoint[]): string[] =>
  [...new Set(points.flatMap(({ pointValue }) => getKeys(pointValue)))].filter(
    (key) => getNumbers(points, key).length > 0,
  );

/** The points with as many figures as there are colours to tell them apart. */
export function limitPointValues(points: HistoryPoint[]): HistoryPoint[] {
  const kept = new Set(getDrawableKeys(points).slice(0, DEFAULT_COLORS.length));
  return points.map((point) => ({
    ...point,
    pointValue: Object.fromEntries(
      Object.entries(point.pointValue).filter(([key]) => kept.has(key)),
    ),
  }));
}

/** The raw values at the chart's bottom and top; they differ even when the values never do. */
export function computeYDomain(values: number[]): { min: number; max: number } {
  if (values.length === 0) return { min: 0, max: 1 };
  const min = Math.min(...values);
  const max = Math.max(...values);
  if (min < max) return { min, max };
  if (min === 0) return { min: 0, max: 1 };
  const margin = Math.abs(min) * Y_AXIS_MARGIN_FACTOR;
  return { min: min - margin, max: max + margin };
}

/** A period without a number interrupts the line. */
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

/** The services don't agree on capitals and blanks. */
export function resolveIndicatorKey(selected: string, pointValue: PointValue): string {
  const simplify = (name: string) => name.trim().toLowerCase();
  const keys = getKeys(pointValue);
  if (keys.includes(selected)) return selected;
  return keys.find((key) => simplify(key) === simplify(selected)) ?? selected;
}
