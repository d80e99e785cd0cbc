/**
 * Runs the first call at once. Calls within the following milliseconds become one further run at
 * their end, with the arguments of the last call, and that run opens the next such window.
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
