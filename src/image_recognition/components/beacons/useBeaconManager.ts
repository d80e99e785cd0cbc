import { useLayoutEffect } from 'react';
import { BeaconManager } from '@/image_recognition/state/beacons/BeaconManager';
import { BeaconStateRepository } from '@/image_recognition/state/beacons/BeaconStateRepository';
import { useBeaconManagerStore } from '@/image_recognition/state/stores/useBeaconManagerStore';
import { getTodayDate } from '@/services/dates/now';

export function useBeaconManager(): void {
  const isInitialized = useBeaconManagerStore.use.initialized();

  // A layout effect runs before the effects of the screens inside, which register their beacons.
  useLayoutEffect(() => {
    if (isInitialized) return;
    BeaconManager.init({ repository: new BeaconStateRepository(), sessionId: getTodayDate() });
  }, [isInitialized]);
}
