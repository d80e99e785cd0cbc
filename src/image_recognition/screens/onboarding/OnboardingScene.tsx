import type { OnboardingEntry } from '@/image_recognition/screens/onboarding/carouselData';
import { LAST_PAGE_INDEX } from '@/image_recognition/screens/onboarding/carouselData';
import { DefaultScene } from '@/image_recognition/screens/onboarding/DefaultScene';
import { FinishScene } from '@/image_recognition/screens/onboarding/FinishScene';

interface OnboardingSceneProps {
  entry: OnboardingEntry;
  index: number;
  onFinish: () => void;
}

export function OnboardingScene({ entry, index, onFinish }: OnboardingSceneProps) {
  return index < LAST_PAGE_INDEX ? (
    <DefaultScene {...entry} />
  ) : (
    <FinishScene onFinish={onFinish} />
  );
}
