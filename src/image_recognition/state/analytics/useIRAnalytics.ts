import type { MixPanelEvents } from '@/image_recognition/state/analytics/MixPanelEvents';
import { trackIREvent } from '@/image_recognition/state/analytics/trackIREvent';

const trackEvent = (
  eventName: MixPanelEvents,
  properties?: Record<string, unknown>,
  ignoreAudit = false,
): void => trackIREvent({ eventName, properties, ignoreAudit });

const analytics = { trackEvent };

/** Always answers the same function, so that effects can depend on `trackEvent`. */
export const useIRAnalytics = () => analytics;
