const STEP_MS = 100;

/**
 * Calls `onEnd` once the app has had this much time to answer presses; the returned function
 * cancels that. A plain timer ends too early on a busy phone, where taps wait for the drawing.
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
