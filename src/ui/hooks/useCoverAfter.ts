import { useLayoutEffect } from 'react';
import { coverTouches } from '@/services/coverTouches';

/** Covers the touches once this dialog or sheet has closed, also when its owner is taken away. */
export function useCoverAfter(isOpen: boolean): void {
  useLayoutEffect(() => (isOpen ? coverTouches : undefined), [isOpen]);
}
