import { useDiscardPhotoModal } from '@/image_recognition/camera/protocols/useDiscardPhotoModal';
import { isVisibleFreezerCameraDialog } from '@/image_recognition/state/signals/sessionSignals';
import { setSignalAsync } from '@/image_recognition/state/signals/setSignalAsync';
import { useSignal } from '@/services/useSignal';

const show = () => setSignalAsync(isVisibleFreezerCameraDialog, true);
const hide = () => setSignalAsync(isVisibleFreezerCameraDialog, false);

/** The questions that the protocols show over the camera. */
export function useCameraDialog() {
  const discardPhoto = useDiscardPhotoModal();
  return {
    freezerCamera: { visible: useSignal(isVisibleFreezerCameraDialog), show, hide },
    discardPhoto: {
      visible: discardPhoto.isVisible,
      show: discardPhoto.show,
      hide: discardPhoto.hide,
    },
  };
}
