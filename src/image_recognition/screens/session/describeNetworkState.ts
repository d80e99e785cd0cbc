import type { NetworkState } from '@/platform/network/NetworkSource';

/** A network state in the form that the audit log uses. */
export const describeNetworkState = ({
  type,
  connected,
  internetReachable,
  wifi,
  cellular,
}: NetworkState) => ({
  type,
  isConnected: connected,
  isInternetReachable: internetReachable,
  ...(wifi && {
    strength: wifi.strength,
    linkSpeed: formatSpeed(wifi.linkSpeed),
    downloadSpeed: formatSpeed(wifi.downloadSpeed),
    uploadSpeed: formatSpeed(wifi.uploadSpeed),
  }),
  ...(cellular && {
    carrier: cellular.carrier,
    cellularGeneration: cellular.cellularGeneration,
  }),
});

const formatSpeed = (speed: number | undefined) => (speed ? `${speed} Mbps` : 'n/a');

/** Says in words what differs between two states; empty if nothing does. */
export const describeNetworkChange = (before: NetworkState, now: NetworkState): string =>
  [
    now.type !== before.type && `Type: ${now.type}`,
    now.connected !== before.connected && `Connection: ${now.connected}`,
    now.internetReachable !== before.internetReachable &&
      `InternetReachable: ${now.internetReachable}`,
  ]
    .filter(Boolean)
    .join('; ');
