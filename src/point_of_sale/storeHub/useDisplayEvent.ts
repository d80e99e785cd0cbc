import { useEffect } from 'react';
import { sendStoreHubAnalyticsEvent } from '@/point_of_sale/storeHub/sendStoreHubAnalyticsEvent';
import type { StoreHubAnalyticsEvent } from '@/point_of_sale/storeHub/StoreHubAnalyticsEvent';

/** Tells that a view has come on show, and again when the manager variant is switched meanwhile. */
export function useDisplayEvent(event: StoreHubAnalyticsEvent, hasQorlaFeatureEnabled = false) {
  useEffect(
    () => sendStoreHubAnalyticsEvent(event, hasQorlaFeatureEnabled),
    [event, hasQorlaFeatureEnabled],
  );
}
