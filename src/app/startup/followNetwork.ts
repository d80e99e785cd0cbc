import { onlineManager } from '@tanstack/react-query';
import { network } from '@/platform/network';

/** On a phone the query library can't see the network by itself; it counts as there until it isn't. */
export function followNetwork(): void {
  onlineManager.setEventListener((setOnline) =>
    network.observe(({ internetReachable }) => setOnline(internetReachable !== false)),
  );
}
