import { useCallback, useEffect, useRef } from 'react';
import { listenForResults } from '@/image_recognition/survey/prevalidation/results/listenForResults';
import { validationMarks } from '@/image_recognition/survey/prevalidation/validationMarks';

/** A subscription ends with the screen that started it. */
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
    // A screen may get here after it was left; nobody would end the subscription.
    if (!isLeft.current) endOwn.current = listenForResults() ?? endOwn.current;
  }, []);

  return { startSubscription, isSubscriptionRunning: validationMarks.isSubscriptionRunning };
}
