import { useEffect } from 'react';
import { hardwareBack } from '@/platform/hardwareBack';
import { useLatest } from '@/ui/hooks/useLatest';

/** Lets Android's back button close a dialog or panel while it is open, instead of the screen. */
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
