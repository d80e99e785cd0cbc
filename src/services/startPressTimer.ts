const STEP_MS = 100;

/**
 * Calls `onEnd` after this much time in which the app could have answered a press; the returned
 * function cancels that. While a busy phone draws a screen, the second tap of a double tap waits,
 * and would find a plain timer over.
 */
export function startPressTimer(milliseconds: number, onEnd: () => void): () => void {
  let timer: ReturnType<typeof setTimeout>;
  const wait = (left: number) => {
    const step = Math.min(left, STEP_MS);
    timer = setTimeout(() => (left > step ? wait(left - step) : onEnd()), step);
  };
  wait(milliseconds);
  return () => clearTimeout(timer);
}
