import { changeBrowserPhone, getBrowserPhone, observeBrowserPhone } from '@/platform/browserPhone';
import type { NetworkSource, NetworkState } from '@/platform/network/NetworkSource';

const followBrowser = () => {
  const isOnline = navigator.onLine;
  changeBrowserPhone({ network: { connected: isOnline, internetReachable: isOnline } });
};

// Jest has no such function; there, the tests set the phone's network themselves.
if (typeof addEventListener === 'function') {
  followBrowser();
  addEventListener('online', followBrowser);
  addEventListener('offline', followBrowser);
}

const readState = (): NetworkState => {
  const { network: state } = getBrowserPhone();
  return { type: state.connected ? 'wifi' : 'none', ...state };
};

export const network: NetworkSource = {
  getState: async () => readState(),
  observe: (listener) => {
    let known = getBrowserPhone().network;
    listener(readState());
    return observeBrowserPhone(() => {
      const state = getBrowserPhone().network;
      if (state === known) return;
      known = state;
      listener(readState());
    });
  },
};
