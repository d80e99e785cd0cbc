import { useEffect, useMemo } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useSharedValue, withTiming, type SharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useCameraProtocol } from '@/image_recognition/camera/protocols/useCameraProtocol';
import {
  getLensZoom,
  getPinchedZoom,
  getZoomRange,
} from '@/image_recognition/camera/v2/view/zoomRange';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { ZoomFactor } from '@/image_recognition/state/enums/camera';
import { currentZoomMode } from '@/image_recognition/state/signals/cameraSignals';
import type { CameraDevice } from '@/platform/CameraSource';
import { useSignal } from '@/services/useSignal';

const LENS_CHANGE_MS = 300;
/** The second tap of a double tap doesn't focus again. */
const TAP_COOLDOWN_MS = 300;

function isFirstTap(lastTap: SharedValue<number>): boolean {
  'worklet';
  const now = Date.now();
  if (now - lastTap.get() < TAP_COOLDOWN_MS) return false;
  lastTap.set(now);
  return true;
}

interface CameraGestureOptions {
  device: CameraDevice | undefined;
  /** At a point of the camera area. */
  onFocusTap: (x: number, y: number) => void;
}

/** A pinch zooms, a tap focuses. */
export function useCameraGestureV2({ device, onFocusTap }: CameraGestureOptions) {
  const { zoomFactor } = useSignal(currentZoomMode);
  const { protocol } = useCameraProtocol();
  const range = getZoomRange(device);
  const { minZoom, neutralZoom, maxZoom } = range;
  const zoom = useSharedValue(neutralZoom);
  const startZoom = useSharedValue(0);
  const lastTap = useSharedValue(0);

  useEffect(() => {
    auditLog(LoggerModules.IR_CAMERA).info(`Zoom changed to ${zoomFactor}`);
  }, [zoomFactor]);

  // Photos of another protocol start without the zoom that the last ones needed.
  useEffect(() => {
    const target = getLensZoom(zoomFactor, { minZoom, neutralZoom, maxZoom });
    zoom.set(withTiming(target, { duration: LENS_CHANGE_MS }));
  }, [zoomFactor, minZoom, neutralZoom, maxZoom, protocol, zoom]);

  const gesture = useMemo(() => {
    const isUltraWide = zoomFactor === ZoomFactor.ZOOM_0_5X;
    const pinch = Gesture.Pinch()
      .onBegin(() => {
        startZoom.set(zoom.get());
      })
      .onUpdate(({ scale }) => {
        if (isUltraWide) return;
        zoom.set(getPinchedZoom(startZoom.get(), scale, { minZoom, neutralZoom, maxZoom }));
      });
    const tap = Gesture.Tap()
      .cancelsTouchesInView(false)
      .onEnd(({ x, y }) => {
        if (isFirstTap(lastTap)) scheduleOnRN(onFocusTap, x, y);
      });
    // A tap that waited for the pinch to fail would never come in a browser.
    return Gesture.Race(pinch, tap);
  }, [zoomFactor, minZoom, neutralZoom, maxZoom, onFocusTap, zoom, startZoom, lastTap]);

  return { gesture, zoom };
}
