import { useEffect, useEffectEvent } from 'react';
import { trackEvent } from '@/services/trackEvent';

/** Tells the host's analytics once that the screen was opened. */
export function useAnalytics(eventName: string, properties: Record<string, string>): void {
  const track = useEffectEvent(() => trackEvent(eventName, properties));
  useEffect(() => track(), []);
}
