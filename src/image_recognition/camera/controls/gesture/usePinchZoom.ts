import { useEffect, useMemo } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import {
  getLensZoom,
  getPinchedZoom,
  getZoomRange,
} from '@/image_recognition/camera/controls/gesture/zoomRange';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { ZoomFactor } from '@/image_recognition/state/enums/camera';
import { currentPhotoMode } from '@/image_recognition/state/signals/cameraSignals';
import type { CameraDevice } from '@/platform/CameraSource';
import { useSignal } from '@/services/useSignal';

const LENS_CHANGE_MS = 300;

/** The camera's zoom, which follows two fingers and starts anew with each lens. */
export function usePinchZoom(device: CameraDevice | undefined, zoomFactor: ZoomFactor) {
  const protocol = useSignal(currentPhotoMode);
  const { minZoom, neutralZoom, maxZoom } = getZoomRange(device);
  const zoom = useSharedValue(neutralZoom);
  const startZoom = useSharedValue(0);

  useEffect(() => {
    auditLog(LoggerModules.IR_CAMERA).info(`Zoom changed to ${zoomFactor}`);
  }, [zoomFactor]);

  // Photos of another protocol start without the zoom that the last ones needed.
  useEffect(() => {
    const target = getLensZoom(zoomFactor, { minZoom, neutralZoom, maxZoom });
    zoom.set(withTiming(target, { duration: LENS_CHANGE_MS }));
  }, [zoomFactor, minZoom, neutralZoom, maxZoom, protocol, zoom]);

  const pinch = useMemo(() => {
    const isUltraWide = zoomFactor === ZoomFactor.ZOOM_0_5X;
    return Gesture.Pinch()
      .onBegin(() => {
        startZoom.set(zoom.get());
      })
      .onUpdate(({ scale }) => {
        if (isUltraWide) return;
        zoom.set(getPinchedZoom(startZoom.get(), scale, { minZoom, neutralZoom, maxZoom }));
      });
  }, [zoomFactor, minZoom, neutralZoom, maxZoom, zoom, startZoom]);

  return { pinch, zoom };
}
