import NetInfo, { NetInfoStateType, type NetInfoState } from '@react-native-community/netinfo';
import type { NetworkSource, NetworkState } from '@/platform/network/NetworkSource';

const PROBE_TIME_LIMIT_MS = 5_000;

const toNetworkState = (state: NetInfoState): NetworkState => ({
  connected: state.isConnected === true,
  internetReachable: state.isInternetReachable ?? null,
  type: state.type,
  ...getDetails(state),
});

function getDetails({
  type,
  isConnected,
  details,
}: NetInfoState): Pick<NetworkState, 'wifi' | 'cellular'> {
  if (!isConnected || !details) return {};
  if (type === NetInfoStateType.wifi) {
    const { strength, linkSpeed, rxLinkSpeed, txLinkSpeed } = details;
    return {
      wifi: {
        strength: strength ?? undefined,
        linkSpeed: linkSpeed ?? undefined,
        downloadSpeed: rxLinkSpeed ?? undefined,
        uploadSpeed: txLinkSpeed ?? undefined,
      },
    };
  }
  if (type === NetInfoStateType.cellular) {
    const { carrier, cellularGeneration } = details;
    return {
      cellular: {
        carrier: carrier ?? undefined,
        cellularGeneration: cellularGeneration ?? undefined,
      },
    };
  }
  return {};
}

export const network: NetworkSource = {
  getState: async () => {
    const state = toNetworkState(await NetInfo.fetch());
    return state.connected && state.internetReachable === null ? waitForProbe(state) : state;
  },
  observe: (listener) => NetInfo.addEventListener((state) => listener(toNetworkState(state))),
};

/**
 * Right after the process has started, the phone is still testing the internet. A background
 * task, which has only this moment to send, must not take that for "no network".
 */
async function waitForProbe(unknown: NetworkState): Promise<NetworkState> {
  let stopListening = () => {};
  const state = await new Promise<NetworkState>((resolve) => {
    stopListening = NetInfo.addEventListener((news) => {
      if (typeof news.isInternetReachable === 'boolean') resolve(toNetworkState(news));
    });
    setTimeout(() => resolve(unknown), PROBE_TIME_LIMIT_MS);
  });
  stopListening();
  return state;
}
