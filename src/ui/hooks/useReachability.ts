import { useEffect, useState } from 'react';
import { network } from '@/platform/network/network';

/** Whether the internet answers; undefined as long as the phone doesn't know. */
export function useReachability(): boolean | undefined {
  const [isReachable, setIsReachable] = useState<boolean>();
  useEffect(
    () =>
      network.observe(({ internetReachable }) => setIsReachable(internetReachable ?? undefined)),
    [],
  );
  return isReachable;
}
