import { useEffect } from 'react';
import { trackEvent } from '@/services/trackEvent';
import { useLatest } from '@/ui/hooks/useLatest';

/** Tells the host's analytics once that the screen was opened. */
export function useAnalytics(eventName: string, properties: Record<string, string>): void {
  const event = useLatest({ eventName, properties });
  useEffect(() => trackEvent(event.current.eventName, event.current.properties), [event]);
}
