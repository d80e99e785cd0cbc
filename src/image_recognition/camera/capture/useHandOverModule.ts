import { useCallback } from 'react';
import Toast from 'react-native-toast-message';
import { useIsCaptureAwaited } from '@/image_recognition/camera/capture/useIsCaptureAwaited';
import {
  saveCameraPreview,
  saveCurrentModule,
  saveUserHasChangePhotoMode,
} from '@/image_recognition/state/capture/cameraSetters';
import { PhotoMode } from '@/image_recognition/state/enums/modules';
import type { CapturedModule } from '@/image_recognition/state/records/CapturedModule';
import { removePhoto } from '@/image_recognition/survey/photos/removePhoto';

/**
 * Lays a new module out for the promoter's confirmation. One that comes after the camera was left,
 * or its protocol changed, goes without a trace: then the answer is false.
 */
export function useHandOverModule(): (module: CapturedModule) => Promise<boolean> {
  const isAwaited = useIsCaptureAwaited();
  return useCallback(
    async (module: CapturedModule): Promise<boolean> => {
      if (!isAwaited(module.protocol)) {
        for (const { uri } of module.photos) await removePhoto(uri);
        return false;
      }
      if (module.protocol !== PhotoMode.INSUFFICIENT) saveCurrentModule(module);
      saveCameraPreview(module);
      saveUserHasChangePhotoMode(false);
      // The failure of an earlier try would seem to be this photo's.
      Toast.hide();
      return true;
    },
    [isAwaited],
  );
}
