import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { BeaconManager } from '@/image_recognition/state/beacons/BeaconManager';
import { useCameraStore } from '@/image_recognition/state/stores/useCameraStore';

/** Two explanations at once would be one too many. */
export function useCameraBeaconSuppression(): void {
  const isFocused = useIsFocused();
  const hasInstructions = useCameraStore.use.isCameraInstructionsTooltipVisible();

  useEffect(
    () => BeaconManager.setSuppressed(!isFocused || hasInstructions),
    [isFocused, hasInstructions],
  );
  useEffect(() => () => BeaconManager.setSuppressed(false), []);
}
