import { useLayoutEffect } from 'react';
import { coverTouches } from '@/services/coverTouches';

/**
 * Ignores touches for a moment after a dialog or sheet has opened or closed. Otherwise the second
 * tap of a double tap would close it at once, or hit what lies below.
 */
export function useTouchCover(isOpen: boolean): void {
  useLayoutEffect(() => {
    if (!isOpen) return;
    coverTouches();
    return coverTouches;
  }, [isOpen]);
}
