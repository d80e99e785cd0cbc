import { changeBrowserPhone, getBrowserPhone, observeBrowserPhone } from '@/platform/browserPhone';
import type { NetworkSource } from '@/platform/NetworkSource';

const followBrowser = () => {
  const isOnline = navigator.onLine;
  changeBrowserPhone({ network: { connected: isOnline, internetReachable: isOnline } });
};

// Missing under Jest, where a test sets the phone's network itself.
if (typeof addEventListener === 'function') {
  followBrowser();
  addEventListener('online', followBrowser);
  addEventListener('offline', followBrowser);
}

export const network: NetworkSource = {
  getState: async () => getBrowserPhone().network,
  observe: (listener) => {
    let known = getBrowserPhone().network;
    listener(known);
    return observeBrowserPhone(() => {
      const state = getBrowserPhone().network;
      if (state === known) return;
      known = state;
      listener(state);
    });
  },
};
