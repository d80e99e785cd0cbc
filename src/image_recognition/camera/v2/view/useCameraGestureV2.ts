import { useMemo } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { isFirstTap } from '@/image_recognition/camera/controls/gesture/isFirstTap';
import { useLensZoom } from '@/image_recognition/camera/controls/gesture/useLensZoom';
import { usePinch } from '@/image_recognition/camera/controls/gesture/usePinch';
import { currentZoomMode } from '@/image_recognition/state/signals/cameraSignals';
import type { CameraDevice } from '@/platform/camera/CameraSource';
import { useSignal } from '@/services/useSignal';

interface CameraGestureOptions {
  device: CameraDevice | undefined;
  /** Called with the tapped point of the camera area. */
  onFocusTap: (x: number, y: number) => void;
}

/** The second-generation camera's gestures: a pinch zooms, a tap focuses. */
export function useCameraGestureV2({ device, onFocusTap }: CameraGestureOptions) {
  const { zoomFactor } = useSignal(currentZoomMode);
  const zoom = useLensZoom(device, zoomFactor);
  const pinch = usePinch(zoom, device, zoomFactor);
  const lastTap = useSharedValue(0);

  const gesture = useMemo(() => {
    const tap = Gesture.Tap()
      .cancelsTouchesInView(false)
      .onEnd(({ x, y }) => {
        if (isFirstTap(lastTap)) scheduleOnRN(onFocusTap, x, y);
      });
    // In a browser, a tap that must wait for the pinch to fail would never arrive.
    return Gesture.Race(pinch, tap);
  }, [pinch, onFocusTap, lastTap]);

  return { gesture, zoom };
}
