import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import {
  saveCameraPreview,
  saveCurrentModule,
  saveUserHasChangePhotoMode,
} from '@/image_recognition/state/capture/cameraSetters';
import { PhotoMode } from '@/image_recognition/state/enums/modules';
import type { CapturedModule } from '@/image_recognition/state/records/CapturedModule';
import { currentPhotoMode } from '@/image_recognition/state/signals/cameraSignals';
import { useCameraStore } from '@/image_recognition/state/stores/useCameraStore';
import { removePhoto } from '@/image_recognition/survey/photos/removePhoto';

/**
 * Lays a new module out for the promoter's confirmation. One that comes after the camera was left,
 * or its protocol changed, goes without a trace: then the answer is false.
 */
export function useHandOverModule(): (module: CapturedModule) => Promise<boolean> {
  const navigation = useNavigation();
  const cameraRef = useCameraStore.use.cameraRef();
  return useCallback(
    async (module: CapturedModule): Promise<boolean> => {
      // The host closes the module's screen a while after the camera was left, with the focus on it.
      const isOpen = navigation.isFocused() && useCameraStore.getState().cameraRef === cameraRef;
      if (!isOpen || currentPhotoMode.get() !== module.protocol) {
        for (const { uri } of module.photos) await removePhoto(uri);
        return false;
      }
      if (module.protocol !== PhotoMode.INSUFFICIENT) saveCurrentModule(module);
      saveCameraPreview(module);
      saveUserHasChangePhotoMode(false);
      return true;
    },
    [cameraRef, navigation],
  );
}
