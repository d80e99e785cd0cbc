import { useState } from 'react';
import {
  type HintFeedback,
  useSendHintFeedback,
} from '@/perfect_store/state/hints/useSendHintFeedback';

/** The newest answer that didn't fail; shown as soon as it is given. */
export function useHintAnswer() {
  const { mutateAsync } = useSendHintFeedback();
  const [answers, setAnswers] = useState<HintFeedback[]>([]);

  const send = (answer: HintFeedback): void => {
    setAnswers((current) => [...current, answer]);
    // Not the mutation's own callbacks: they run only for the last press.
    mutateAsync(answer).catch(() =>
      setAnswers((current) => current.filter((other) => other !== answer)),
    );
  };
  return { isTipHelpful: answers.at(-1)?.isHelpful, send };
}
