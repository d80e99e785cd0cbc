import { useCallback, useEffect, useRef } from 'react';
import { useRotation } from '@/image_recognition/validation/useRotation';

/** Short work would otherwise be over before anyone sees that it was done. */
const LAST_TURN_MS = 1000;

/** Turns a view for as long as some work takes. */
export function useSpin() {
  const { style, start, stop } = useRotation();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const spinDuring = useCallback(
    async (work: () => Promise<void>): Promise<void> => {
      clearTimeout(timer.current);
      start();
      await work();
      clearTimeout(timer.current);
      timer.current = setTimeout(stop, LAST_TURN_MS);
    },
    [start, stop],
  );

  return { style, spinDuring };
}
