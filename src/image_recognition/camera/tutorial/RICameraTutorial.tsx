import { useMemo } from 'react';
import { useUltraWide } from '@/image_recognition/camera/device/useUltraWide';
import {
  CAMERA_TUTORIAL_ID,
  getFilteredCameraTutorialSteps,
} from '@/image_recognition/camera/tutorial/cameraTutorialSteps';
import { TutorialModal } from '@/image_recognition/camera/tutorial/TutorialModal';
import { useIsCameraTutorialOpen } from '@/image_recognition/camera/tutorial/useIsCameraTutorialOpen';
import { MixPanelEvents } from '@/image_recognition/state/analytics/MixPanelEvents';
import { trackIREvent } from '@/image_recognition/state/analytics/trackIREvent';

const trackCompletion = (): void =>
  trackIREvent({ eventName: MixPanelEvents.CAMERA_TUTORIAL_COMPLETED });

/** Explains the camera step by step, until the promoter has reached the end once. */
export function RICameraTutorial() {
  const isOpen = useIsCameraTutorialOpen();
  const { isUltraWideSupported } = useUltraWide();
  const steps = useMemo(
    () => getFilteredCameraTutorialSteps(isUltraWideSupported),
    [isUltraWideSupported],
  );
  if (!isOpen) return null;
  return (
    <TutorialModal steps={steps} tutorialId={CAMERA_TUTORIAL_ID} onComplete={trackCompletion} />
  );
}
