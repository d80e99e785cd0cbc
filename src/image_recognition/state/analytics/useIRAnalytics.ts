import type { MixPanelEvents } from '@/image_recognition/state/analytics/MixPanelEvents';
import { trackIREvent } from '@/image_recognition/state/analytics/trackIREvent';

const trackEvent = (
  eventName: MixPanelEvents,
  properties?: Record<string, unknown>,
  ignoreAudit = false,
): void => trackIREvent({ eventName, properties, ignoreAudit });

const analytics = { trackEvent };

/** The same operation at each drawing, so that effects can depend on it. */
export const useIRAnalytics = () => analytics;
