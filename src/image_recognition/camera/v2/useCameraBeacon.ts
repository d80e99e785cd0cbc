import { useBeacon } from '@/image_recognition/components/beacons/useBeacon';
import { BeaconsTestIds } from '@/image_recognition/components/testIds';
import { BEACON_CATALOG, type BeaconId } from '@/image_recognition/state/beacons/BEACON_CATALOG';

/** Offers the beacon of one of the camera's buttons, and answers the properties of its tooltip. */
export function useCameraBeacon(id: BeaconId, enabled?: boolean) {
  const { visible, onDismiss } = useBeacon(id, enabled);
  const { tooltip } = BEACON_CATALOG.find((entry) => entry.id === id)!;
  return {
    /** Call this when the button is pressed: its tooltip isn't needed any more. */
    dismissIfVisible: () => {
      if (visible) onDismiss();
    },
    tooltipProps: { ...tooltip, visible, onDismiss, testID: BeaconsTestIds.tooltip(id) },
  };
}
