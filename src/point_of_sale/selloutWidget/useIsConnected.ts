import { useEffect, useState } from 'react';
import { network } from '@/platform/network/network';

/** Whether the phone has a network; false until it has said so. */
export function useIsConnected(): boolean {
  const [isConnected, setIsConnected] = useState(false);
  useEffect(() => network.observe(({ connected }) => setIsConnected(connected)), []);
  return isConnected;
}
