import { useCallback, useEffect, useRef } from 'react';
import { listenForResults } from '@/image_recognition/survey/prevalidation/results/listenForResults';
import { validationMarks } from '@/image_recognition/survey/prevalidation/validationMarks';

/**
 * Lets a screen subscribe to the service's verdicts; the subscription ends when the screen is left.
 */
export function useOnSurveyChangeSubscription() {
  const isLeft = useRef(false);
  const endOwn = useRef<() => void>(undefined);

  useEffect(() => {
    isLeft.current = false;
    return () => {
      isLeft.current = true;
      endOwn.current?.();
    };
  }, []);

  const startSubscription = useCallback(() => {
    // Once the screen has been left, nothing would end the subscription.
    if (!isLeft.current) endOwn.current = listenForResults() ?? endOwn.current;
  }, []);

  return { startSubscription, isSubscriptionRunning: validationMarks.isSubscriptionRunning };
}
