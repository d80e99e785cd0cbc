import { hostBridge } from '@/services/host/hostBridge';

/** Starts the host's own watch over the network state, where it has one. */
export const initNetworkListener = (): void =>
  hostBridge.getModule('NetworkListener')?.initNetworkListener();
