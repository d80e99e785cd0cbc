import { useState } from 'react';
import { type HintFeedback, useSendHintFeedback } from '@/perfect_store/hints/useSendHintFeedback';

/** The user's answer is shown at once; if sending fails, the one before is shown again. */
export function useHintAnswer() {
  const { mutateAsync } = useSendHintFeedback();
  const [answers, setAnswers] = useState<HintFeedback[]>([]);

  const send = (answer: HintFeedback): void => {
    setAnswers((current) => [...current, answer]);
    // Not `onError`, which the mutation calls only for the last of several quick presses.
    mutateAsync(answer).catch(() =>
      setAnswers((current) => current.filter((other) => other !== answer)),
    );
  };
  return { isTipHelpful: answers.at(-1)?.isHelpful, send };
}
