import { CameraSufficientDistance } from '@/image_recognition/camera/v1/CameraSufficientDistance';
import type { CaptureScreenProps } from '@/image_recognition/camera/v1/CaptureScreenProps';
import { CameraFreezer } from '@/image_recognition/camera/v1/freezer/CameraFreezer';
import { CameraInsufficientDistance } from '@/image_recognition/camera/v1/stitching/CameraInsufficientDistance';
import { PhotoMode } from '@/image_recognition/state/enums/modules';

interface CameraModeWrapperProps extends CaptureScreenProps {
  mode: PhotoMode;
}

const SCREENS = {
  [PhotoMode.SUFFICIENT]: CameraSufficientDistance,
  [PhotoMode.INSUFFICIENT]: CameraInsufficientDistance,
  [PhotoMode.HORIZONTAL]: CameraFreezer,
};

/** The camera's picture, with everything that the capture protocol shows over it. */
export function CameraModeWrapper({ mode, ...props }: CameraModeWrapperProps) {
  const Screen = SCREENS[mode];
  return <Screen {...props} />;
}
