import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import type { NetworkSource, NetworkState } from '@/platform/NetworkSource';

const toNetworkState = ({ isConnected, isInternetReachable }: NetInfoState): NetworkState => ({
  connected: isConnected === true,
  internetReachable: isInternetReachable ?? null,
});

export const network: NetworkSource = {
  getState: async () => toNetworkState(await NetInfo.fetch()),
  observe: (listener) => NetInfo.addEventListener((state) => listener(toNetworkState(state))),
};
