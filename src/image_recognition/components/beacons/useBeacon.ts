import { useCallback, useEffect } from 'react';
import { BeaconManager } from '@/image_recognition/state/beacons/BeaconManager';
import { useBeaconManagerStore } from '@/image_recognition/state/stores/useBeaconManagerStore';

/** Offers a beacon for a control of the calling component as long as that is drawn. */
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
