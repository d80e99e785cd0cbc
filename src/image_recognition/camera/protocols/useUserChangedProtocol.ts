import { saveUserHasChangePhotoMode } from '@/image_recognition/state/capture/cameraSetters';
import { userHasChangedPhotoMode } from '@/image_recognition/state/signals/sessionSignals';
import { useSignal } from '@/services/useSignal';

/** A change away from a started stitching waits for the promoter's answer. */
export const useUserChangedProtocol = () => ({
  hasChangedProtocol: useSignal(userHasChangedPhotoMode),
  updateHasChangedProtocol: saveUserHasChangePhotoMode,
});
