import { FreezerDialogRotateDevice } from '@/image_recognition/camera/controls/notices/FreezerDialogRotateDevice';
import { DOUBLE_LARGE_SPACING } from '@/image_recognition/camera/device/cameraConstants';
import { isFreezerValidOrientation } from '@/image_recognition/camera/device/orientationRules';
import { useFreezerGravitySensor } from '@/image_recognition/camera/device/useFreezerGravitySensor';
import { useCameraParams } from '@/image_recognition/camera/protocols/useCameraParams';
import { useCameraPhotoModules } from '@/image_recognition/camera/protocols/useCameraPhotoModules';
import type { CaptureScreenProps } from '@/image_recognition/camera/v1/CaptureScreenProps';
import { DialogKeepTakingPhoto } from '@/image_recognition/camera/v1/freezer/DialogKeepTakingPhoto';
import { FreezerSlicedPreviewPhoto } from '@/image_recognition/camera/v1/freezer/FreezerSlicedPreviewPhoto';
import { LandscapeLeftView } from '@/image_recognition/camera/v1/freezer/LandscapeLeftView';
import { GestureCamera } from '@/image_recognition/camera/v1/view/GestureCamera';
import { useLayoutScale } from '@/image_recognition/hooks/useLayoutScale';
import {
  appOrientation,
  isVisibleFreezerCameraDialog,
  sensorOrientation,
} from '@/image_recognition/state/signals/sessionSignals';
import { useSignal } from '@/services/useSignal';

/** The bands beside the freezer's frame, where the buttons lie and taps don't focus. */
const CONTROL_BANDS = {
  top: DOUBLE_LARGE_SPACING,
  left: DOUBLE_LARGE_SPACING,
  right: DOUBLE_LARGE_SPACING,
  bottom: DOUBLE_LARGE_SPACING,
};

/** Photographs a chest freezer from above, one photo after the other. */
export function CameraFreezer({
  isFlashSupported,
  isFlashOn,
  onFlashCamera,
  onCloseCamera,
  ...camera
}: CaptureScreenProps) {
  useFreezerGravitySensor();
  const isHeldRight = isFreezerValidOrientation(
    useSignal(appOrientation),
    useSignal(sensorOrientation),
  );
  const isAsked = useSignal(isVisibleFreezerCameraDialog);
  const isContinued = !!useCameraParams()?.acceptedImagePath?.length;
  const { lastModulePhoto } = useCameraPhotoModules();
  const { scale, handleFirstLayout, handleSecondLayout } = useLayoutScale();
  const canFocus = isHeldRight && !isAsked && !isContinued;
  return (
    <GestureCamera
      {...camera}
      isTapEnabled={canFocus}
      showFocusIndicator={canFocus}
      tapExcludeInsets={CONTROL_BANDS}
      onlayoutCameraPreview={handleFirstLayout}
      onlayoutContainerCamera={handleSecondLayout}
    >
      {isHeldRight && isContinued && lastModulePhoto && (
        <FreezerSlicedPreviewPhoto imageUri={lastModulePhoto.uri} />
      )}
      {isHeldRight && scale && (
        <LandscapeLeftView
          isFlashSupported={isFlashSupported}
          isFlashOn={isFlashOn}
          maskContainerWidth={scale.width}
          maskContainerHeight={scale.height}
          onFlash={onFlashCamera}
          onClose={onCloseCamera}
        />
      )}
      {!isHeldRight && !isAsked && <FreezerDialogRotateDevice />}
      <DialogKeepTakingPhoto onBack={onCloseCamera} />
    </GestureCamera>
  );
}
