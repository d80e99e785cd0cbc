import { useCallback, useState } from 'react';

/** Whether there is more to see at the side than fits. */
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
