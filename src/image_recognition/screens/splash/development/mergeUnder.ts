import { isEmpty } from '@/image_recognition/state/rules/isEmpty';

/** Fills empty or absent values with the defaults, at every depth. */
export function mergeUnder<Defaults extends object>(
  defaults: Defaults,
  values: Partial<Defaults>,
): Defaults {
  const merged = { ...defaults } as Record<string, unknown>;
  for (const [name, value] of Object.entries(values)) {
    if (isEmpty(value)) continue;
    const below = merged[name];
    merged[name] = isRecord(below) && isRecord(value) ? mergeUnder(below, value) : value;
  }
  return merged as Defaults;
}

const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
