import { CameraModal } from '@/image_recognition/camera/v2/modals/CameraModal';
import { CameraModalType } from '@/image_recognition/camera/v2/modals/CameraModalType';
import { useCameraModalTakeThirdPhoto } from '@/image_recognition/camera/v2/modals/useCameraModalTakeThirdPhoto';

export function CameraModalTakeThirdPhoto() {
  const { isVisible, handleConfirm, handleCancel } = useCameraModalTakeThirdPhoto();
  if (!isVisible) return null;
  return (
    <CameraModal
      type={CameraModalType.TAKE_THIRD_PHOTO}
      onConfirm={handleConfirm}
      onCancel={handleCancel}
    />
  );
}
