import { useEffect, useRef, type RefObject } from 'react';

/** Lets a timer or listener that outlives a drawing read what the last one was given. */
export function useLatest<Value>(value: Value): Readonly<RefObject<Value>> {
  const latest = useRef(value);
  useEffect(() => {
    latest.current = value;
  });
  return latest;
}
