/**
 * Runs the first call at once, and then at most once in the given time. Calls in between become one
 * run at the end of that time, with the arguments of the last call.
 */
export function throttle<Args extends unknown[]>(
  run: (...args: Args) => void,
  milliseconds: number,
): (...args: Args) => void {
  let isWindowOpen = false;
  let waiting: Args | undefined;

  const openWindow = (args: Args) => {
    isWindowOpen = true;
    waiting = undefined;
    setTimeout(() => {
      isWindowOpen = false;
      if (waiting) openWindow(waiting);
    }, milliseconds);
    run(...args);
  };

  return (...args) => {
    if (isWindowOpen) waiting = args;
    else openWindow(args);
  };
}
