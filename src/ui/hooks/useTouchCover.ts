import { useLayoutEffect } from 'react';
import { coverTouches } from '@/services/coverTouches';

/**
 * Covers the touches when this dialog or sheet opens and when it closes, also with its owner: a
 * double tap's second tap would close it at once, or hit what lay below.
 */
export function useTouchCover(isOpen: boolean): void {
  useLayoutEffect(() => {
    if (!isOpen) return;
    coverTouches();
    return coverTouches;
  }, [isOpen]);
}
