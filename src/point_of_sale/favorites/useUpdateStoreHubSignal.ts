import { useEffect } from 'react';
import { isStoreHubEnabled } from '@/point_of_sale/favorites/isStoreHubEnabled';
import { AccessProfileConfig } from '@/services/flags/AccessProfileConfig';
import { STORE_HUB_ENABLED } from '@/services/flags/flags';
import { FeatureToggle } from '@/services/host/hostModules';

/** Asks the host anew whether the user has the Store Hub; a failure leaves what was known. */
export function useUpdateStoreHubSignal(): void {
  useEffect(() => {
    updateStoreHubSignal().catch(() => undefined);
  }, []);
}

async function updateStoreHubSignal(): Promise<void> {
  const isSwitchedOn = await STORE_HUB_ENABLED.parse();
  const isGranted = await FeatureToggle.getAccesProfileConfigValue(
    AccessProfileConfig.FEATURE_STORE_HUB,
  );
  isStoreHubEnabled.setState(isSwitchedOn && isGranted);
}
