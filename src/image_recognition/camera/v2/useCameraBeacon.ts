import { useBeacon } from '@/image_recognition/components/beacons/useBeacon';
import { BeaconsTestIds } from '@/image_recognition/components/testIds';
import { BEACON_CATALOG } from '@/image_recognition/state/beacons/BEACON_CATALOG';

type CameraBeaconId =
  'camera.tools-menu.discovery' | 'camera.tools-menu.angulation' | 'camera.navbar.faq';

/** A beacon of the catalog for one of the camera's buttons, with the properties of its tooltip. */
export function useCameraBeacon(id: CameraBeaconId, enabled?: boolean) {
  const { visible, onDismiss } = useBeacon(id, enabled);
  const { tooltip } = BEACON_CATALOG.find((entry) => entry.id === id)!;
  return {
    /** For a press on the button itself: its user needs no tooltip any more. */
    dismissIfVisible: () => {
      if (visible) onDismiss();
    },
    tooltipProps: { ...tooltip, visible, onDismiss, testID: BeaconsTestIds.tooltip(id) },
  };
}
