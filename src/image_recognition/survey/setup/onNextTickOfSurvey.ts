import { onNextTick } from '@/image_recognition/state/signals/onNextTick';
import { useSurveyStore } from '@/image_recognition/state/stores/useSurveyStore';

/**
 * Does the work on the next tick if the survey is still open then: an answer that comes late must
 * not reach the next survey. Answers whether the work was done.
 */
export const onNextTickOfSurvey = (surveyUid: string, work: () => void): Promise<boolean> =>
  onNextTick(() => {
    const isOpen = useSurveyStore.getState().currentSurveyUid === surveyUid;
    if (isOpen) work();
    return isOpen;
  });
