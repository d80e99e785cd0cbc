import { useEffect, useRef } from 'react';
import { isLandscapeOrientation } from '@/image_recognition/camera/device/orientationRules';
import { useDeviceOrientation } from '@/image_recognition/camera/device/useDeviceOrientation';
import { useCameraProtocol } from '@/image_recognition/camera/protocols/useCameraProtocol';
import { getInstructions } from '@/image_recognition/camera/v2/notices/getInstructions';
import { PhotoMode } from '@/image_recognition/state/enums/modules';
import { keyValueStorage } from '@/image_recognition/state/storage/keyValueStorage';
import { useCameraStore } from '@/image_recognition/state/stores/useCameraStore';

const MAX_SHOWINGS = 4;

const setVisible = (isVisible: boolean): void =>
  useCameraStore.getState().setInstructionsTooltipVisible(isVisible);

/**
 * Shows the protocol's instructions on the first visits to the camera, until the promoter taps
 * them.
 */
export function useCameraInstructionsTooltip() {
  const { protocol } = useCameraProtocol();
  const { orientation } = useDeviceOrientation();
  const isVisible = useCameraStore.use.isCameraInstructionsTooltipVisible();
  const isCounted = useRef(false);
  const isDismissed = useRef(false);

  useEffect(() => {
    isCounted.current = false;
    isDismissed.current = false;
  }, [protocol]);

  useEffect(() => {
    const counterKey = getInstructions(protocol)?.counterKey;
    // Until the phone is turned to landscape, another notice asks for that.
    const waitsForTurn =
      protocol === PhotoMode.INSUFFICIENT && !isLandscapeOrientation(orientation);
    if (!counterKey || waitsForTurn) {
      setVisible(false);
      return;
    }
    if (isDismissed.current) return;

    const showings = keyValueStorage.getNumber(counterKey) ?? 0;
    setVisible(showings < MAX_SHOWINGS);
    if (showings < MAX_SHOWINGS && !isCounted.current) {
      keyValueStorage.set(counterKey, showings + 1);
      isCounted.current = true;
    }
  }, [protocol, orientation]);

  useEffect(() => () => setVisible(false), []);

  return {
    isVisible,
    orientation,
    protocol,
    message: getInstructions(protocol)?.message ?? '',
    hideTooltip: () => {
      isDismissed.current = true;
      setVisible(false);
    },
  };
}
