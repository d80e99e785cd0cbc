import { useState } from 'react';
import { getLensType } from '@/image_recognition/camera/capture/cameraLabels';
import { MixPanelEvents } from '@/image_recognition/state/analytics/MixPanelEvents';
import { trackIREvent } from '@/image_recognition/state/analytics/trackIREvent';
import type { ZoomFactor } from '@/image_recognition/state/enums/camera';

interface ZoomOptionState {
  option: ZoomFactor;
  onPress: (zoomFactor: ZoomFactor) => void;
  disabled: boolean;
}

/** Handles a press on a lens: it chooses the lens, or explains that the phone doesn't have it. */
export function useZoomOption({ option, onPress, disabled }: ZoomOptionState) {
  const [isTooltipVisible, setIsTooltipVisible] = useState(false);

  const onPressHandler = () => {
    trackIREvent({
      eventName: MixPanelEvents.CAMERA_ZOOM_OPTION_CLICK,
      properties: { RI_CameraLensType: getLensType(option), RI_CameraLensDisabled: disabled },
    });
    if (disabled) setIsTooltipVisible((isVisible) => !isVisible);
    else onPress(option);
  };

  return {
    onPressHandler,
    isTooltipVisible,
    onCloseTooltipHandler: () => setIsTooltipVisible(false),
  };
}
