import { CAMERA_TUTORIAL_ID } from '@/image_recognition/camera/tutorial/cameraTutorialSteps';
import { getTutorialSeenKey } from '@/image_recognition/camera/tutorial/getTutorialSeenKey';
import { isTutorialIRCameraEnabled } from '@/image_recognition/state/signals/cameraSignals';
import { useStoredBoolean } from '@/image_recognition/state/storage/useStoredBoolean';
import { useSignal } from '@/services/useSignal';

/** The tutorial lies over the camera until its last step was passed once. */
export function useIsCameraTutorialOpen(): boolean {
  const isEnabled = useSignal(isTutorialIRCameraEnabled);
  const isSeen = useStoredBoolean(getTutorialSeenKey(CAMERA_TUTORIAL_ID));
  return isEnabled && !isSeen;
}
