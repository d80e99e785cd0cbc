import { useTranslation } from 'react-i18next';
import { CAMERA_BUTTON_SIZE } from '@/image_recognition/camera/device/cameraConstants';
import {
  isLandscapeLeft,
  isLandscapeRight,
} from '@/image_recognition/camera/device/orientationRules';
import { useDeviceOrientation } from '@/image_recognition/camera/device/useDeviceOrientation';
import { useCameraProtocol } from '@/image_recognition/camera/protocols/useCameraProtocol';
import { CameraScreenV2TestIds } from '@/image_recognition/components/testIds';
import { PhotoMode } from '@/image_recognition/state/enums/modules';
import { Resources } from '@/i18n/Resources';
import { Touchable } from '@/ui/components/Touchable';
import { CameraButtonIcon } from '@/ui/icons/drawings/CameraButtonIcon';

interface CapturePhotoButtonProps {
  onPress: () => void;
  isDisabled: boolean;
}

export function CapturePhotoButton({ onPress, isDisabled }: CapturePhotoButtonProps) {
  const { t } = useTranslation();
  const { protocol } = useCameraProtocol();
  const { orientation } = useDeviceOrientation();
  const isTurnedLeft = protocol === PhotoMode.HORIZONTAL || isLandscapeLeft(orientation);
  const degrees = isTurnedLeft ? 90 : isLandscapeRight(orientation) ? -90 : 0;

  return (
    <Touchable
      testID={CameraScreenV2TestIds.capturePhotoButton}
      accessibilityRole="button"
      accessibilityLabel={t(Resources.RI_TAKE_PHOTO)}
      accessibilityState={{ disabled: isDisabled }}
      disabled={isDisabled}
      hitSlop={15}
      onPress={onPress}
      style={{ opacity: isDisabled ? 0.4 : 1, transform: [{ rotate: `${degrees}deg` }] }}
    >
      <CameraButtonIcon width={CAMERA_BUTTON_SIZE} height={CAMERA_BUTTON_SIZE} />
    </Touchable>
  );
}
