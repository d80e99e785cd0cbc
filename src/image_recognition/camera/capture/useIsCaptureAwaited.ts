import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import type { PhotoMode } from '@/image_recognition/state/enums/modules';
import { currentPhotoMode } from '@/image_recognition/state/signals/cameraSignals';
import { useCameraStore } from '@/image_recognition/state/stores/useCameraStore';

/**
 * Answers whether the camera still waits for the photo: not once the promoter has left the camera
 * or changed the protocol.
 */
export function useIsCaptureAwaited(): (protocol: PhotoMode) => boolean {
  const navigation = useNavigation();
  const cameraRef = useCameraStore.use.cameraRef();
  return useCallback(
    (protocol: PhotoMode): boolean => {
      // A closed camera can keep the focus until the host has closed the module; only `cameraRef`
      // has changed.
      const isOpen = navigation.isFocused() && useCameraStore.getState().cameraRef === cameraRef;
      return isOpen && currentPhotoMode.get() === protocol;
    },
    [cameraRef, navigation],
  );
}
