import { useCallback, useEffect, useRef } from 'react';
import { useRotation } from '@/image_recognition/validation/useRotation';

/** Keeps the view turning a little longer, so that even short work is seen. */
const LAST_TURN_MS = 1000;

/** Turns a view while some work is done. */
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
