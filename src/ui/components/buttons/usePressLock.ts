import { useRef } from 'react';
import { startPressTimer } from '@/services/startPressTimer';

/** Runs an action, then ignores further ones until the given time has passed. */
export function usePressLock(milliseconds: number) {
  const isLocked = useRef(false);

  return (act: () => void) => {
    if (milliseconds > 0) {
      if (isLocked.current) return;
      isLocked.current = true;
      startPressTimer(milliseconds, () => (isLocked.current = false));
    }
    act();
  };
}
