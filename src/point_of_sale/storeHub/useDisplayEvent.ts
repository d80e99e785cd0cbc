import { useEffect } from 'react';
import { sendStoreHubAnalyticsEvent } from '@/point_of_sale/storeHub/sendStoreHubAnalyticsEvent';
import type { StoreHubAnalyticsEvent } from '@/point_of_sale/storeHub/StoreHubAnalyticsEvent';

/** Sends the event when a component is shown, and again when the manager variant changes. */
export function useDisplayEvent(event: StoreHubAnalyticsEvent, hasQorlaFeatureEnabled = false) {
  useEffect(
    () => sendStoreHubAnalyticsEvent(event, hasQorlaFeatureEnabled),
    [event, hasQorlaFeatureEnabled],
  );
}
