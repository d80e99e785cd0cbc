import { useCallback, useEffect } from 'react';
import { BeaconManager } from '@/image_recognition/state/beacons/BeaconManager';
import { useBeaconManagerStore } from '@/image_recognition/state/stores/useBeaconManagerStore';

/** Registers a beacon for one of the component's controls while the component is mounted. */
export function useBeacon(id: string, enabled = true) {
  const visible = useBeaconManagerStore(({ activeBeaconId }) => activeBeaconId === id);

  useEffect(() => {
    if (!enabled) return;
    BeaconManager.register({ id, enabled });
    return () => BeaconManager.unregister(id);
  }, [id, enabled]);

  const onDismiss = useCallback(() => BeaconManager.dismiss(id), [id]);
  return { visible, onDismiss };
}
