import { useMemo } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useSharedValue, type SharedValue } from 'react-native-reanimated';
import {
  getPinchedZoom,
  getZoomRange,
} from '@/image_recognition/camera/controls/gesture/zoomRange';
import { ZoomFactor } from '@/image_recognition/state/enums/camera';
import type { CameraDevice } from '@/platform/camera/CameraSource';

/** The gesture that changes the wide lens's zoom with two fingers. */
export function usePinch(
  zoom: SharedValue<number>,
  device: CameraDevice | undefined,
  zoomFactor: ZoomFactor,
) {
  const { minZoom, neutralZoom, maxZoom } = getZoomRange(device);
  const startZoom = useSharedValue(0);

  return useMemo(() => {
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
}
