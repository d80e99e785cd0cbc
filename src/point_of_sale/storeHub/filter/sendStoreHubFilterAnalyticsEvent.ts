import type { StoreHubFilterAnalyticsEvent } from '@/point_of_sale/storeHub/filter/StoreHubFilterAnalyticsEvent';
import { sendStoreHubAnalyticsEvent } from '@/point_of_sale/storeHub/sendStoreHubAnalyticsEvent';

export const sendStoreHubFilterAnalyticsEvent: (
  event: StoreHubFilterAnalyticsEvent,
  hasQorlaFeatureEnabled?: boolean,
) => void = sendStoreHubAnalyticsEvent;
