import { useEffect } from 'react';
import { NetworkManager } from '@/image_recognition/screens/session/NetworkManager';

const operations = {
  startListener: (traceId: string) => NetworkManager.listener.start(traceId),
};

/** Logs network changes from the call of `startListener` until the component is removed. */
export function useNetworkManager() {
  useEffect(() => () => NetworkManager.listener.stop(), []);
  return operations;
}
