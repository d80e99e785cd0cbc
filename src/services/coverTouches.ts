import { createSignal } from '@/services/createSignal';
import { startPressTimer } from '@/services/startPressTimer';

const COVER_MS = 400;

let cancelEnd: (() => void) | undefined;

/** While true, no screen and no window of the module takes a touch. */
export const areTouchesCovered = createSignal(false);

/**
 * Call it when a screen or window opens or closes: otherwise the second tap of a double tap would
 * hit what the first tap has uncovered.
 */
export function coverTouches(): void {
  areTouchesCovered.set(true);
  cancelEnd?.();
  cancelEnd = startPressTimer(COVER_MS, () => areTouchesCovered.set(false));
}
