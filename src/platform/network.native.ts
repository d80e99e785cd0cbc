import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import type { NetworkSource, NetworkState } from '@/platform/NetworkSource';

const PROBE_TIME_LIMIT = 5_000;

const toNetworkState = ({ isConnected, isInternetReachable }: NetInfoState): NetworkState => ({
  connected: isConnected === true,
  internetReachable: isInternetReachable ?? null,
});

export const network: NetworkSource = {
  getState: async () => {
    const state = toNetworkState(await NetInfo.fetch());
    return state.connected && state.internetReachable === null ? waitForProbe(state) : state;
  },
  observe: (listener) => NetInfo.addEventListener((state) => listener(toNetworkState(state))),
};

/**
 * Right after the start of the process the first probe of the internet still runs. A background
 * task, which gets one chance to send, must not take that for "no network".
 */
async function waitForProbe(unknown: NetworkState): Promise<NetworkState> {
  let stopListening = () => {};
  const state = await new Promise<NetworkState>((resolve) => {
    stopListening = NetInfo.addEventListener((news) => {
      if (typeof news.isInternetReachable === 'boolean') resolve(toNetworkState(news));
    });
    setTimeout(() => resolve(unknown), PROBE_TIME_LIMIT);
  });
  stopListening();
  return state;
}
