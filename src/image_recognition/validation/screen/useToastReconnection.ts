import { useEffect } from 'react';
import { isBannerViewVisible } from '@/image_recognition/state/signals/sessionSignals';
import { network } from '@/platform/network/network';
import { showReestablishedConnToast } from '@/ui/toasts/toasts';

/** Says that the connection is back, on the screen that has told of its loss. */
export function useToastReconnection(): void {
  useEffect(() => {
    let wasConnected = true;
    return network.observe(({ connected }) => {
      if (!wasConnected && connected && isBannerViewVisible.get()) showReestablishedConnToast();
      wasConnected = connected;
    });
  }, []);
}
