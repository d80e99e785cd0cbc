import { useIsFocused } from '@react-navigation/native';
import { useEffect, useLayoutEffect } from 'react';
import { BeaconManager } from '@/image_recognition/state/beacons/BeaconManager';
import { useCameraStore } from '@/image_recognition/state/stores/useCameraStore';

/** Hides the buttons' beacons while the camera explains itself or another screen covers it. */
export function useCameraBeaconSuppression(): void {
  const isFocused = useIsFocused();
  const hasInstructions = useCameraStore.use.isCameraInstructionsTooltipVisible();

  // A layout effect runs before the buttons register their beacons. Otherwise a beacon could appear
  // for a moment, which counts as a showing.
  useLayoutEffect(() => {
    BeaconManager.setSuppressed(true);
    return () => BeaconManager.setSuppressed(false);
  }, []);
  useEffect(() => {
    // On opening, the instructions appear after this rendering, so the store's current value
    // counts.
    const { isCameraInstructionsTooltipVisible: isExplaining } = useCameraStore.getState();
    BeaconManager.setSuppressed(!isFocused || isExplaining);
  }, [isFocused, hasInstructions]);
}
