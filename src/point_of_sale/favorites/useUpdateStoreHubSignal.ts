import { useEffect } from 'react';
import { isStoreHubEnabled } from '@/point_of_sale/favorites/isStoreHubEnabled';
import { AccessProfileConfig } from '@/services/flags/AccessProfileConfig';
import { STORE_HUB_ENABLED } from '@/services/flags/flags';
import { isGranted } from '@/services/flags/isGranted';

/** Asks the host whether the user has the Store Hub. After a failure the former answer stays. */
export function useUpdateStoreHubSignal(): void {
  useEffect(() => {
    isGranted(STORE_HUB_ENABLED, AccessProfileConfig.FEATURE_STORE_HUB)
      .then(isStoreHubEnabled.set)
      .catch(() => undefined);
  }, []);
}
