import { useEffect } from 'react';
import { hardwareBack } from '@/platform/hardwareBack';
import { useLatest } from '@/ui/hooks/useLatest';

/** While something is open, Android's back button closes it; the screen below gets no such press. */
export function useBackToClose(isOpen: boolean, close: () => void): void {
  const latestClose = useLatest(close);
  useEffect(() => {
    if (!isOpen) return undefined;
    return hardwareBack.observe(() => {
      latestClose.current();
      return true;
    });
  }, [isOpen, latestClose]);
}
