import { trackEvent } from '@/services/trackEvent';

const analytics = { trackEvent };

export const useTriggerAnalytics = () => analytics;
