import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import { useSharedValue, type SharedValue } from 'react-native-reanimated';
import { CameraFocusExposureWrapper } from '@/image_recognition/camera/controls/focus/CameraFocusExposureWrapper';
import { EXPOSURE_STEP } from '@/image_recognition/camera/controls/focus/exposureConstants';
import { useCameraExposure } from '@/image_recognition/camera/controls/focus/useCameraExposure';
import {
  useCameraFocus,
  type FocusPoint,
} from '@/image_recognition/camera/controls/focus/useCameraFocus';
import { cameraAspectRatio } from '@/image_recognition/camera/device/cameraConstants';
import { isFocusPoint, type ExcludedBands } from '@/image_recognition/camera/v1/view/isFocusPoint';
import { useGestureHandler } from '@/image_recognition/camera/v1/view/useGestureHandler';
import { useCameraIsActive } from '@/image_recognition/hooks/useCameraIsActive';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import type { ZoomFactor } from '@/image_recognition/state/enums/camera';
import type { CameraRef } from '@/image_recognition/state/records/CameraState';
import type { CameraDevice } from '@/platform/camera/CameraSource';
import { CameraView } from '@/platform/camera/CameraView';
import type { Size } from '@/platform/pictures/ImageTransform';
import { getErrorMessage } from '@/services/getErrorMessage';

interface GestureCameraProps {
  cameraRef: CameraRef;
  device: CameraDevice;
  /** The size of the photos. */
  format: Size;
  zoomFactor: ZoomFactor;
  zoom: SharedValue<number>;
  isTapEnabled?: boolean;
  showFocusIndicator?: boolean;
  /** The bands along the picture's edges in which a tap doesn't focus. */
  tapExcludeInsets?: ExcludedBands;
  onlayoutContainerCamera?: (event: LayoutChangeEvent) => void;
  onlayoutCameraPreview?: (event: LayoutChangeEvent) => void;
  /** Controls over the picture. Touches beside them reach the camera. */
  children: ReactNode;
}

/** The first-generation camera's live picture, as large as its area allows. */
export function GestureCamera({
  cameraRef,
  device,
  format,
  zoomFactor,
  zoom,
  isTapEnabled = true,
  showFocusIndicator = true,
  tapExcludeInsets = {},
  onlayoutContainerCamera,
  onlayoutCameraPreview,
  children,
}: GestureCameraProps) {
  const isActive = useCameraIsActive();
  const { focusSize, focusSharedValues, onPreviewLayout, showFocusAt } = useCameraFocus();
  const exposure = useCameraExposure(device, { step: EXPOSURE_STEP });
  const [taps, setTaps] = useState(0);
  const lastExposureInteractionAt = useSharedValue(0);
  const rememberInteraction = () => lastExposureInteractionAt.set(Date.now());

  const { gesture, setFocusToCenter } = useGestureHandler({
    cameraRef,
    device,
    zoomFactor,
    zoom,
    lastExposureInteractionAt,
    canFocusAt(point) {
      const { layoutWidth, layoutHeight } = focusSharedValues;
      const picture = { width: layoutWidth.get(), height: layoutHeight.get() };
      return isTapEnabled && isFocusPoint(point, picture, tapExcludeInsets);
    },
    onFocusSquareTap(point: FocusPoint) {
      exposure.showExposure();
      showFocusAt(point);
      exposure.resetExposure();
      setTaps((count) => count + 1);
    },
  });

  return (
    <View style={styles.frame} onLayout={onlayoutContainerCamera}>
      <GestureDetector gesture={gesture}>
        <View style={styles.picture}>
          <CameraView
            ref={cameraRef}
            style={styles.picture}
            isActive={isActive}
            device={device}
            photoSize={format}
            exposure={exposure.appliedExposure}
            zoom={zoom}
            onStarted={setFocusToCenter}
            onError={(error) => auditLog(LoggerModules.IR_CAMERA)(getErrorMessage(error))}
            onLayout={(event) => {
              onPreviewLayout(event);
              onlayoutCameraPreview?.(event);
            }}
          />
        </View>
      </GestureDetector>
      {/* Outside of the view with the gestures: a press on a button must not focus the camera. */}
      <View pointerEvents="box-none" style={styles.overlay}>
        {children}
      </View>
      {showFocusIndicator && (
        <CameraFocusExposureWrapper
          focusSize={focusSize}
          focusSharedValues={focusSharedValues}
          exposureSliderProps={exposure.exposureSliderProps}
          animationKey={taps}
          onExposureInteractionStart={rememberInteraction}
          onExposureInteractionEnd={rememberInteraction}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // On a short phone the picture is narrower than the screen, so that all of it fits.
  frame: { height: '100%', aspectRatio: 1 / cameraAspectRatio, alignSelf: 'center' },
  picture: { flex: 1 },
  overlay: { ...StyleSheet.absoluteFill, justifyContent: 'center', overflow: 'hidden' },
});
