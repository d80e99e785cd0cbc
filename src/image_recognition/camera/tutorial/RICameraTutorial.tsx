import { useMemo } from 'react';
import { useUltraWide } from '@/image_recognition/camera/device/useUltraWide';
import {
  CAMERA_TUTORIAL_ID,
  getFilteredCameraTutorialSteps,
} from '@/image_recognition/camera/tutorial/cameraTutorialSteps';
import { TutorialModal } from '@/image_recognition/camera/tutorial/TutorialModal';
import { useTutorialSeen } from '@/image_recognition/camera/tutorial/useTutorialSeen';
import { MixPanelEvents } from '@/image_recognition/state/analytics/MixPanelEvents';
import { trackIREvent } from '@/image_recognition/state/analytics/trackIREvent';
import { isTutorialIRCameraEnabled } from '@/image_recognition/state/signals/cameraSignals';
import { useSignal } from '@/services/useSignal';

const trackCompletion = (): void =>
  trackIREvent({ eventName: MixPanelEvents.CAMERA_TUTORIAL_COMPLETED });

/** Explains the camera until its last step was passed once. */
export function RICameraTutorial() {
  const isEnabled = useSignal(isTutorialIRCameraEnabled);
  const isSeen = useTutorialSeen(CAMERA_TUTORIAL_ID);
  const { isUltraWideSupported } = useUltraWide();
  const steps = useMemo(
    () => getFilteredCameraTutorialSteps(isUltraWideSupported),
    [isUltraWideSupported],
  );
  if (!isEnabled || isSeen) return null;
  return (
    <TutorialModal steps={steps} tutorialId={CAMERA_TUTORIAL_ID} onComplete={trackCompletion} />
  );
}
