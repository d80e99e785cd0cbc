import { useCallback, useEffect, useRef, useState } from 'react';

/**
 * Sizes that the parts of one view report. However many come in a frame, the view is drawn anew
 * once, and only for sizes that it doesn't know yet. Of several parts under one key the last one
 * counts, or the largest.
 */
export function useMeasuredSizes<Key>({ keepsLargest = false } = {}) {
  const [sizes, setSizes] = useState<ReadonlyMap<Key, number>>(() => new Map());
  const pending = useRef(new Map<Key, number>());
  const frame = useRef<number>(undefined);

  useEffect(
    () => () => {
      if (frame.current !== undefined) cancelAnimationFrame(frame.current);
      frame.current = undefined;
    },
    [],
  );

  const report = useCallback(
    (key: Key, size: number) => {
      const known = pending.current.get(key) ?? 0;
      if (keepsLargest ? size <= known : size === known) return;
      pending.current.set(key, size);
      frame.current ??= requestAnimationFrame(() => {
        frame.current = undefined;
        setSizes(new Map(pending.current));
      });
    },
    [keepsLargest],
  );
  return [sizes, report] as const;
}
