import { saveUserHasChangePhotoMode } from '@/image_recognition/state/capture/cameraSetters';
import { userHasChangedPhotoMode } from '@/image_recognition/state/signals/sessionSignals';
import { useSignal } from '@/services/useSignal';

/** Whether the promoter wanted to change the protocol while stitched photos were unfinished. */
export const useUserChangedProtocol = () => ({
  hasChangedProtocol: useSignal(userHasChangedPhotoMode),
  updateHasChangedProtocol: saveUserHasChangePhotoMode,
});
