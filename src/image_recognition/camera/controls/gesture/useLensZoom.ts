import { useEffect } from 'react';
import { useSharedValue, withTiming, type SharedValue } from 'react-native-reanimated';
import { getLensZoom, getZoomRange } from '@/image_recognition/camera/controls/gesture/zoomRange';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import type { ZoomFactor } from '@/image_recognition/state/enums/camera';
import { currentPhotoMode } from '@/image_recognition/state/signals/cameraSignals';
import type { CameraDevice } from '@/platform/camera/CameraSource';
import { useSignal } from '@/services/useSignal';

const LENS_CHANGE_MS = 300;

/** The camera's zoom, which is reset whenever the lens or the protocol changes. */
export function useLensZoom(
  device: CameraDevice | undefined,
  zoomFactor: ZoomFactor,
): SharedValue<number> {
  const protocol = useSignal(currentPhotoMode);
  const { minZoom, neutralZoom, maxZoom } = getZoomRange(device);
  const zoom = useSharedValue(neutralZoom);

  useEffect(() => {
    auditLog(LoggerModules.IR_CAMERA).info(`Zoom changed to ${zoomFactor}`);
  }, [zoomFactor]);

  // The effect also depends on `protocol`: a new protocol must not start with the zoom of the last
  // photos.
  useEffect(() => {
    const target = getLensZoom(zoomFactor, { minZoom, neutralZoom, maxZoom });
    // Until the camera is known, the zoom is 0. The first real zoom is set without an animation.
    const isStart = zoom.get() < minZoom;
    zoom.set(isStart ? target : withTiming(target, { duration: LENS_CHANGE_MS }));
  }, [zoomFactor, minZoom, neutralZoom, maxZoom, protocol, zoom]);

  return zoom;
}
