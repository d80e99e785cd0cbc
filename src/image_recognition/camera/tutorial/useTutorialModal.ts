import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { getTutorialSeenKey } from '@/image_recognition/camera/tutorial/getTutorialSeenKey';
import type { TutorialStep } from '@/image_recognition/camera/tutorial/TutorialStep';
import { keyValueStorage } from '@/image_recognition/state/storage/keyValueStorage';
import { useFollowingState } from '@/ui/hooks/useFollowingState';

export interface Tutorial {
  /** There must be at least one step. */
  steps: TutorialStep[];
  /** The name under which the phone remembers that the tutorial was seen to its end. */
  tutorialId: string;
  onComplete?: () => void;
}

const isCounted = ({ showCounter }: TutorialStep, index: number) => showCounter ?? index > 0;

/** Whether the tutorial was seen to its end. A later change doesn't render the component again. */
export const useTutorialSeen = (tutorialId: string): boolean =>
  keyValueStorage.getBoolean(getTutorialSeenKey(tutorialId)) === true;

/**
 * Leads through a tutorial's steps. Once the last step is passed, the tutorial never appears again.
 */
export function useTutorialModal({ steps, tutorialId, onComplete }: Tutorial) {
  const { t } = useTranslation();
  const [visible, setVisible] = useFollowingState(!useTutorialSeen(tutorialId));
  const [wantedIndex, setCurrentIndex] = useState(0);
  // There may be fewer steps than before, such as after a change of the camera.
  const currentIndex = Math.min(wantedIndex, steps.length - 1);
  const currentStep = steps[currentIndex];
  const isLast = currentIndex === steps.length - 1;
  const { primary, secondary } = currentStep.buttons ?? {};

  return {
    visible,
    currentStep,
    currentIndex,
    isCounterVisible: isCounted(currentStep, currentIndex),
    counterCurrent: steps.slice(0, currentIndex + 1).filter(isCounted).length,
    counterTotal: steps.filter(isCounted).length,
    footer: {
      primaryButton: {
        label:
          primary?.label ??
          t(isLast ? Resources.TUTORIAL_MODAL_START : Resources.TUTORIAL_MODAL_NEXT),
        type: primary?.type ?? 'primary',
        icon: primary?.icon,
      },
      secondaryButton: {
        label: secondary?.label ?? t(Resources.BACK),
        type: secondary?.type ?? 'outlineBlack',
      },
    },
    onNext() {
      if (!isLast) {
        setCurrentIndex(currentIndex + 1);
        return;
      }
      keyValueStorage.set(getTutorialSeenKey(tutorialId), true);
      setVisible(false);
      onComplete?.();
    },
    onBack: () => setCurrentIndex(Math.max(currentIndex - 1, 0)),
    onClose: () => setVisible(false),
  };
}
