import { CAMERA_TUTORIAL_ID } from '@/image_recognition/camera/tutorial/cameraTutorialSteps';
import { getTutorialSeenKey } from '@/image_recognition/camera/tutorial/getTutorialSeenKey';
import { isTutorialIRCameraEnabled } from '@/image_recognition/state/signals/cameraSignals';
import { useStoredBoolean } from '@/image_recognition/state/storage/useStoredBoolean';
import { useSignal } from '@/services/useSignal';

/** Whether the tutorial covers the camera: until the promoter has reached its end once. */
export function useIsCameraTutorialOpen(): boolean {
  const isEnabled = useSignal(isTutorialIRCameraEnabled);
  const isSeen = useStoredBoolean(getTutorialSeenKey(CAMERA_TUTORIAL_ID));
  return isEnabled && !isSeen;
}
