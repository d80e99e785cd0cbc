import { useEffect, useEffectEvent } from 'react';
import { listen } from '@/services/host/hostEvents';
import type { NativeEventType } from '@/services/host/NativeEventType';

/** Runs the latest handler at each such event of the host while the component is mounted. */
export function useEvent(eventName: NativeEventType, handler: () => void) {
  const onEvent = useEffectEvent(handler);
  useEffect(() => listen(eventName, () => onEvent()), [eventName]);
}
