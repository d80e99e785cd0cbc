import { createSignal } from '@/services/createSignal';

const COVER_MS = 400;

let ending: ReturnType<typeof setTimeout> | undefined;

/** While true, no screen and no window of the module takes a touch. */
export const areTouchesCovered = createSignal(false);

/**
 * Call it when something closes or opens: the second tap of a double tap would hit what the first
 * one has brought to light.
 */
export function coverTouches(): void {
  areTouchesCovered.set(true);
  clearTimeout(ending);
  ending = setTimeout(() => areTouchesCovered.set(false), COVER_MS);
}
