import { useCallback, useEffect, useRef, type DependencyList } from 'react';
import { useLatest } from '@/ui/hooks/useLatest';

const DELAY_MS = 500;

/** Runs the first action at once and the second after the delay. A new call starts over. */
export function useTimedCallback(
  immediateAction: () => void,
  delayedAction: () => void,
  dependencies: DependencyList,
): () => void {
  const latestActions = useLatest({ immediateAction, delayedAction });
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => () => clearTimeout(timer.current), []);

  return useCallback(() => {
    clearTimeout(timer.current);
    latestActions.current.immediateAction();
    timer.current = setTimeout(() => latestActions.current.delayedAction(), DELAY_MS);
    // The caller decides when the returned function changes.
    // eslint-disable-next-line react-hooks/exhaustive-deps, react-hooks/use-memo
  }, dependencies);
}
