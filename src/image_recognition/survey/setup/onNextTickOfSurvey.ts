import { onNextTick } from '@/image_recognition/state/signals/onNextTick';
import { useSurveyStore } from '@/image_recognition/state/stores/useSurveyStore';

/**
 * Does the work on the next tick, unless the survey was closed by then: what the service says of it
 * must not reach the survey that is open now. Answers whether it did.
 */
export const onNextTickOfSurvey = (surveyUid: string, work: () => void): Promise<boolean> =>
  onNextTick(() => {
    const isOpen = useSurveyStore.getState().currentSurveyUid === surveyUid;
    if (isOpen) work();
    return isOpen;
  });
