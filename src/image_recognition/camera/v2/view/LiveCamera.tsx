import { useState } from 'react';
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import { CameraFocusExposureWrapper } from '@/image_recognition/camera/controls/focus/CameraFocusExposureWrapper';
import { cameraAspectRatio } from '@/image_recognition/camera/device/cameraConstants';
import { useFreezerGravitySensor } from '@/image_recognition/camera/device/useFreezerGravitySensor';
import { useCameraProtocol } from '@/image_recognition/camera/protocols/useCameraProtocol';
import { AngleGuideOverlay } from '@/image_recognition/camera/v2/angle/AngleGuideOverlay';
import { CameraOverlay } from '@/image_recognition/camera/v2/guides/CameraOverlay';
import { CameraLastPhotoPreview } from '@/image_recognition/camera/v2/lastPhoto/CameraLastPhotoPreview';
import { CameraModalKeepTakingPhoto } from '@/image_recognition/camera/v2/modals/CameraModalKeepTakingPhoto';
import { CameraModalTakeThirdPhoto } from '@/image_recognition/camera/v2/modals/CameraModalTakeThirdPhoto';
import { CameraBlockOrientation } from '@/image_recognition/camera/v2/notices/CameraBlockOrientation';
import { CameraInstructionsTooltip } from '@/image_recognition/camera/v2/notices/CameraInstructionsTooltip';
import { useCameraV2 } from '@/image_recognition/camera/v2/view/useCameraV2';
import { useCameraIsActive } from '@/image_recognition/hooks/useCameraIsActive';
import { PhotoMode } from '@/image_recognition/state/enums/modules';
import type { CameraRef } from '@/image_recognition/state/records/CameraState';
import type { CameraDevice } from '@/platform/camera/CameraSource';
import { CameraView } from '@/platform/camera/CameraView';
import type { Size } from '@/platform/pictures/ImageTransform';

interface LiveCameraProps {
  cameraRef: CameraRef;
  device: CameraDevice;
  photoSize: Size;
}

/** The camera's picture, with everything that is shown over it. */
export function LiveCamera({ cameraRef, device, photoSize }: LiveCameraProps) {
  const { protocol } = useCameraProtocol();
  const isActive = useCameraIsActive();
  const camera = useCameraV2(cameraRef, device);
  const [width, setWidth] = useState<number>();

  /** On a short phone the picture is narrower than the screen, so that all of it fits. */
  const fitPicture = ({ nativeEvent }: LayoutChangeEvent) => {
    const { layout } = nativeEvent;
    setWidth(Math.min(layout.width, layout.height / cameraAspectRatio));
  };
  return (
    <View style={styles.area} onLayout={fitPicture}>
      <GestureDetector gesture={camera.gesture}>
        <View style={styles.touched}>
          <View style={[styles.picture, { width }]} onLayout={camera.onCameraLayout}>
            <CameraView
              ref={cameraRef}
              style={StyleSheet.absoluteFill}
              isActive={isActive}
              device={device}
              photoSize={photoSize}
              photoQualityBalance={camera.photoQualityBalance}
              zoom={camera.zoom}
              exposure={camera.exposure}
              onError={camera.onCameraError}
              onStarted={camera.onCameraStarted}
            />
            <CameraOverlay />
            {camera.isAngleGuideVisible && <AngleGuideOverlay protocol={protocol} />}
            <CameraLastPhotoPreview />
          </View>
        </View>
      </GestureDetector>
      {/* Outside of the view with the gestures: closing a notice must not focus the camera. */}
      <CameraInstructionsTooltip />
      <CameraBlockOrientation />
      <CameraModalTakeThirdPhoto />
      <CameraModalKeepTakingPhoto />
      {protocol === PhotoMode.HORIZONTAL && <FreezerSensor />}
      {camera.isFocusExposureEnabled && (
        <CameraFocusExposureWrapper key={protocol} {...camera.cameraFocusExposureConfig} />
      )}
    </View>
  );
}

/** Runs the gravity sensor only while chest freezers are photographed. */
function FreezerSensor() {
  useFreezerGravitySensor();
  return null;
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  touched: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: '100%', aspectRatio: 1 / cameraAspectRatio, overflow: 'hidden' },
});
