import { useIsFocused } from '@react-navigation/native';
import { useEffect, useLayoutEffect } from 'react';
import { BeaconManager } from '@/image_recognition/state/beacons/BeaconManager';
import { useCameraStore } from '@/image_recognition/state/stores/useCameraStore';

/** Two explanations at once would be one too many. */
export function useCameraBeaconSuppression(): void {
  const isFocused = useIsFocused();
  const hasInstructions = useCameraStore.use.isCameraInstructionsTooltipVisible();

  // Before the buttons offer their beacons: each one shown is counted.
  useLayoutEffect(() => {
    BeaconManager.setSuppressed(true);
    return () => BeaconManager.setSuppressed(false);
  }, []);
  useEffect(() => {
    // At first the instructions appear after the drawing that this effect belongs to.
    const { isCameraInstructionsTooltipVisible: isExplaining } = useCameraStore.getState();
    BeaconManager.setSuppressed(!isFocused || isExplaining);
  }, [isFocused, hasInstructions]);
}
