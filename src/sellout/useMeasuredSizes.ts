import { useCallback, useEffect, useRef, useState } from 'react';

/**
 * Collects the sizes that the parts of a view report. All reports of one frame cause a single new
 * drawing, repeated sizes none. If several parts report under one key, their last size counts, or
 * their largest with `keepsLargest`.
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
