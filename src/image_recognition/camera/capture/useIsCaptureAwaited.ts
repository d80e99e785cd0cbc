import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import type { PhotoMode } from '@/image_recognition/state/enums/modules';
import { currentPhotoMode } from '@/image_recognition/state/signals/cameraSignals';
import { useCameraStore } from '@/image_recognition/state/stores/useCameraStore';

/** Answers false once the camera was left, or its protocol changed, while a photo was being made. */
export function useIsCaptureAwaited(): (protocol: PhotoMode) => boolean {
  const navigation = useNavigation();
  const cameraRef = useCameraStore.use.cameraRef();
  return useCallback(
    (protocol: PhotoMode): boolean => {
      // The host closes the module's screen a while after the camera was left, with the focus on it.
      const isOpen = navigation.isFocused() && useCameraStore.getState().cameraRef === cameraRef;
      return isOpen && currentPhotoMode.get() === protocol;
    },
    [cameraRef, navigation],
  );
}
