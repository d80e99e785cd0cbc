import { useCallback, useState } from 'react';

/** Whether the table is wider than the screen, and so needs a hint that it scrolls. */
export function useScrollHint() {
  const [{ view, content }, setWidths] = useState({ view: 0, content: 0 });
  const onHorizontalLayout = useCallback(
    (width: number) => setWidths((known) => ({ ...known, view: width })),
    [],
  );
  const onHorizontalContentWidth = useCallback(
    (width: number) => setWidths((known) => ({ ...known, content: width })),
    [],
  );
  return { showScrollHint: content > view, onHorizontalLayout, onHorizontalContentWidth };
}
