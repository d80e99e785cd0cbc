import { runInDevMode } from '@/services/runInDevMode';

/** Reads a list of texts from the host's configuration; a single value and numbers count, too. */
export function normalizeToStringArray(value: unknown, fieldName: string): string[] {
  if (value === undefined || value === null) return [];
  if (Array.isArray(value)) return value.flatMap(normalize);
  if (typeof value === 'string' || typeof value === 'number') return normalize(value);

  runInDevMode(() => {
    // eslint-disable-next-line no-console
    console.warn(
      `[normalizeToStringArray] "${fieldName}" must be string | string[] | number | number[]. Received type: ${typeof value}.`,
    );
  });
  return [];
}

function normalize(value: unknown): string[] {
  const text = Number.isFinite(value) ? String(value) : value;
  return typeof text === 'string' && text.trim() ? [text.trim()] : [];
}
