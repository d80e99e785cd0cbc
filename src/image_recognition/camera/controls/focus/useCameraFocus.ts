import { useCallback, useMemo, useRef, type RefObject } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useSharedValue, type SharedValue } from 'react-native-reanimated';
import { clamp } from '@/image_recognition/camera/controls/focus/exposureScale';
import type { Frame } from '@/image_recognition/camera/controls/focus/getExposurePosition';
import { horizontalScale } from '@/image_recognition/components/screenScale';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import type { CameraDevice, CameraHandle } from '@/platform/camera/CameraSource';
import { runInDevMode } from '@/services/runInDevMode';

/**
 * Values for the UI thread: the focus square's upper left corner, and the position and size of the
 * camera's picture.
 */
export interface FocusSharedValues {
  left: SharedValue<number>;
  top: SharedValue<number>;
  layoutX: SharedValue<number>;
  layoutY: SharedValue<number>;
  layoutWidth: SharedValue<number>;
  layoutHeight: SharedValue<number>;
}

/** A point within the parent of the camera's picture. */
export interface FocusPoint {
  x: number;
  y: number;
}

interface FocusOptions {
  cameraRef?: RefObject<CameraHandle | null>;
  device?: CameraDevice;
}

const focusSize = horizontalScale(56);
const log = auditLog([LoggerModules.IR_CAMERA]);

/**
 * Shows the focus square and focuses the camera on it. Without a camera only `showFocusAt` has an
 * effect.
 */
export function useCameraFocus({ cameraRef, device }: FocusOptions = {}) {
  const frame = useRef<Frame>({ x: 0, y: 0, width: 0, height: 0 });
  const left = useSharedValue(-focusSize);
  const top = useSharedValue(-focusSize);
  const layoutX = useSharedValue(0);
  const layoutY = useSharedValue(0);
  const layoutWidth = useSharedValue(0);
  const layoutHeight = useSharedValue(0);
  const focusSharedValues = useMemo<FocusSharedValues>(
    () => ({ left, top, layoutX, layoutY, layoutWidth, layoutHeight }),
    [left, top, layoutX, layoutY, layoutWidth, layoutHeight],
  );

  const onPreviewLayout = useCallback(
    ({ nativeEvent }: LayoutChangeEvent) => {
      const { x, y, width, height } = nativeEvent.layout;
      frame.current = { x, y, width, height };
      layoutX.set(x);
      layoutY.set(y);
      layoutWidth.set(width);
      layoutHeight.set(height);
    },
    [layoutHeight, layoutWidth, layoutX, layoutY],
  );

  /** Shows the square at the point, or as near as the picture's edges allow. */
  const showFocusAt = useCallback(
    (point: FocusPoint) => {
      const { x, y, width, height } = frame.current;
      if (width <= 0 || height <= 0) return;
      const half = focusSize / 2;
      left.set(x + clamp(point.x - x, half, width - half) - half);
      top.set(y + clamp(point.y - y, half, height - half) - half);
    },
    [left, top],
  );

  const setCameraFocus = useCallback(
    async (point: FocusPoint) => {
      const handle = cameraRef?.current;
      if (!device?.supportsFocus || !handle) return;
      showFocusAt(point);
      const { x, y } = frame.current;
      try {
        await handle.focus({ x: point.x - x, y: point.y - y });
      } catch {
        // Focusing also fails when a new tap cancels it.
        runInDevMode(() => log.error('Failed to set camera focus'));
      }
    },
    [cameraRef, device, showFocusAt],
  );

  return { focusSize, focusSharedValues, onPreviewLayout, showFocusAt, setCameraFocus };
}
