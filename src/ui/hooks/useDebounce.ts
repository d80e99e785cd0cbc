import { useCallback, useEffect, useRef } from 'react';
import { DEFAULT_DEBOUNCE_DELAY } from '@/services/DEFAULT_DEBOUNCE_DELAY';

/** Runs the latest action with the last value, once the calls have paused. */
export function useDebounce<Value>(action: (value: Value) => void): (value: Value) => void {
  const latestAction = useRef(action);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    latestAction.current = action;
  });
  useEffect(() => () => clearTimeout(timer.current), []);

  return useCallback((value: Value) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => latestAction.current(value), DEFAULT_DEBOUNCE_DELAY);
  }, []);
}
