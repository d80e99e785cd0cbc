import { CameraModal } from '@/image_recognition/camera/v2/modals/CameraModal';
import { CameraModalType } from '@/image_recognition/camera/v2/modals/CameraModalType';
import { useCameraModalKeepTakingPhoto } from '@/image_recognition/camera/v2/modals/useCameraModalKeepTakingPhoto';

export function CameraModalKeepTakingPhoto() {
  const { isVisible, handleKeepTakingPhoto, handleStopTakingPhoto } =
    useCameraModalKeepTakingPhoto();
  if (!isVisible) return null;
  return (
    <CameraModal
      type={CameraModalType.KEEP_TAKING_PHOTO}
      onConfirm={handleKeepTakingPhoto}
      onCancel={handleStopTakingPhoto}
    />
  );
}
