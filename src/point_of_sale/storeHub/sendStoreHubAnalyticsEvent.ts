import { settings } from '@/platform/settings';
import type { StoreHubFilterAnalyticsEvent } from '@/point_of_sale/storeHub/filter/StoreHubFilterAnalyticsEvent';
import type { StoreHubAnalyticsEvent } from '@/point_of_sale/storeHub/StoreHubAnalyticsEvent';
import { trackEvent } from '@/services/trackEvent';

export function sendStoreHubAnalyticsEvent(
  { name, action }: StoreHubAnalyticsEvent | StoreHubFilterAnalyticsEvent,
  hasQorlaFeatureEnabled = false,
): void {
  trackEvent(name, {
    layer: settings.analyticsLayer,
    feature: 'StoreHub',
    action,
    description: `Storehub: ${action}`,
    is_qorla: String(hasQorlaFeatureEnabled),
  });
}
