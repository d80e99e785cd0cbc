import { useEffect, useRef, type RefObject } from 'react';

/** Lets timers and listeners read the value of the latest drawing, not that of their own. */
export function useLatest<Value>(value: Value): Readonly<RefObject<Value>> {
  const latest = useRef(value);
  useEffect(() => {
    latest.current = value;
  });
  return latest;
}
