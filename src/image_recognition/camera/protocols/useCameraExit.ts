import { useNavigation } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { clearCameraWork } from '@/image_recognition/camera/protocols/clearCameraWork';
import { useCameraNavigation } from '@/image_recognition/camera/protocols/useCameraNavigation';
import { useDiscardPhotoModal } from '@/image_recognition/camera/protocols/useDiscardPhotoModal';
import { PhotoMode } from '@/image_recognition/state/enums/modules';
import { currentPhotoMode } from '@/image_recognition/state/signals/cameraSignals';
import { currentModule } from '@/image_recognition/state/signals/sessionSignals';

const LEAVING_MS = 1000;

/** Closes the camera, and asks before the photos of a stitched module are given up. */
export function useCameraExit() {
  const navigation = useNavigation();
  const { goBack } = useCameraNavigation();
  const { isVisible, show, hide, getOnConfirmCallback } = useDiscardPhotoModal();
  const isLeaving = useRef(false);

  /** Gives up what is not confirmed; two presses leave once. */
  const leave = useCallback(async (): Promise<void> => {
    if (isLeaving.current || !navigation.isFocused()) return;
    isLeaving.current = true;
    await clearCameraWork();
    goBack();
    // The host takes a moment to close its screen; should it fail to, the next press counts.
    setTimeout(() => {
      isLeaving.current = false;
    }, LEAVING_MS);
  }, [goBack, navigation]);

  const close = async (): Promise<void> => {
    const isStitching = currentPhotoMode.get() === PhotoMode.INSUFFICIENT;
    if (isStitching && currentModule.get()?.photos.length) show();
    else await leave();
  };

  const discard = async (): Promise<void> => {
    // Of a change of the protocol, which waits for this answer.
    const change = getOnConfirmCallback();
    hide();
    if (change) change();
    else await leave();
  };

  return { close, question: { isVisible, onConfirm: discard, onCancel: hide } };
}
