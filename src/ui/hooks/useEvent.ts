import { useEffect } from 'react';
import { listen } from '@/services/host/hostEvents';
import type { NativeEventType } from '@/services/host/NativeEventType';
import { useLatest } from '@/ui/hooks/useLatest';

/** Runs the latest handler at each event of this name from the host. */
export function useEvent(eventName: NativeEventType, handler: () => void) {
  // React 19.2.3 keeps the first handler of a useEffectEvent in components wrapped in memo().
  const latestHandler = useLatest(handler);
  useEffect(() => listen(eventName, () => latestHandler.current()), [eventName, latestHandler]);
}
