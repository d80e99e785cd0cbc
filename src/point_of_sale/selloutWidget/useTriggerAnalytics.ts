import { trackEvent } from '@/services/trackEvent';

const analytics = { trackEvent };

/** How every sell-out screen tells the host's analytics what was pressed. */
export const useTriggerAnalytics = () => analytics;
