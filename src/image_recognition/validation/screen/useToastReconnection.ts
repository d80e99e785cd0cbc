import { useEffect } from 'react';
import { isBannerViewVisible } from '@/image_recognition/state/signals/sessionSignals';
import { network } from '@/platform/network/network';
import { showReestablishedConnToast } from '@/ui/toasts/toasts';

/** Says that the connection is back, while the screen that reports its loss is open. */
export function useToastReconnection(): void {
  useEffect(() => {
    let wasConnected = true;
    return network.observe(({ connected }) => {
      if (!wasConnected && connected && isBannerViewVisible.get()) showReestablishedConnToast();
      wasConnected = connected;
    });
  }, []);
}
