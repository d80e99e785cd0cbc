import { useEffect } from 'react';
import { NetworkManager } from '@/image_recognition/screens/session/NetworkManager';

const operations = {
  startListener: (traceId: string) => NetworkManager.listener.start(traceId),
};

/** Audits the network from `startListener` on, for as long as the component lives. */
export function useNetworkManager() {
  useEffect(() => () => NetworkManager.listener.stop(), []);
  return operations;
}
