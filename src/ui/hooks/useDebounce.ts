import { useCallback, useEffect, useRef } from 'react';
import { DEFAULT_DEBOUNCE_DELAY } from '@/services/DEFAULT_DEBOUNCE_DELAY';
import { useLatest } from '@/ui/hooks/useLatest';

/** Runs the latest action with the last value, once the calls have paused. */
export function useDebounce<Value>(action: (value: Value) => void): (value: Value) => void {
  const latestAction = useLatest(action);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => () => clearTimeout(timer.current), []);

  return useCallback(
    (value: Value) => {
      clearTimeout(timer.current);
      timer.current = setTimeout(() => latestAction.current(value), DEFAULT_DEBOUNCE_DELAY);
    },
    [latestAction],
  );
}
