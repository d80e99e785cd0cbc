import { useEffect, useState } from 'react';
import { network } from '@/platform/network/network';
import type { NetworkState } from '@/platform/network/NetworkSource';

const STABLE_AFTER_MS = 1000;

/** The phone's network. `isOnline` turns true once the internet has been there for a second. */
export function useNetworkManager() {
  const [state, setState] = useState<NetworkState>({
    connected: false,
    internetReachable: null,
    type: 'unknown',
  });
  const [isStable, setIsStable] = useState(false);
  const isConnected = state.connected;
  const isInternetReachable = state.internetReachable === true;
  const isReachable = isConnected && isInternetReachable;

  useEffect(() => network.observe(setState), []);

  useEffect(() => {
    if (!isReachable) return;
    const timer = setTimeout(() => setIsStable(true), STABLE_AFTER_MS);
    return () => {
      clearTimeout(timer);
      setIsStable(false);
    };
  }, [isReachable]);

  return {
    isOnline: isReachable && isStable,
    isConnected,
    isInternetReachable,
    isInternetNull: state.internetReachable === null,
  };
}
