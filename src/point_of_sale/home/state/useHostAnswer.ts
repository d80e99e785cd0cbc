import { useCallback, useEffect, useRef, useState } from 'react';

interface State<Answer> {
  subject: unknown;
  /** The last one; a failed question leaves it as it was. */
  answer?: Answer;
  /** The host has answered, or failed to, at least once. */
  isSettled: boolean;
  settledAsk?: unknown;
}

/**
 * Asks the host when the component first shows, whenever `ask` changes and at each `reload`. An
 * answer that a later question's has overtaken is dropped, and so is one about another subject.
 */
export function useHostAnswer<Answer>(ask: () => Promise<Answer>, subject?: unknown) {
  const [state, setState] = useState<State<Answer>>({ subject, isSettled: false });
  const questions = useRef({ last: 0, answered: 0 });

  const load = useCallback(async () => {
    const question = ++questions.current.last;
    const settle = (changes: { answer?: Answer }) =>
      setState((known) => ({
        ...(known.subject === subject ? known : { subject }),
        ...changes,
        isSettled: true,
        settledAsk: ask,
      }));
    const isOvertaken = () => question < questions.current.answered;

    try {
      const answer = await ask();
      if (isOvertaken()) return;
      questions.current.answered = question;
      settle({ answer });
    } catch {
      if (!isOvertaken()) settle({});
    }
  }, [ask, subject]);

  useEffect(() => {
    const { current } = questions;
    load();
    return () => {
      current.answered = current.last + 1;
    };
  }, [load]);

  const reload = useCallback(() => {
    setState((known) => ({ ...known, settledAsk: undefined }));
    load();
  }, [load]);

  const isKnown = state.subject === subject;
  return {
    answer: isKnown ? state.answer : undefined,
    isSettled: isKnown && state.isSettled,
    isLoading: state.settledAsk !== ask,
    reload,
  };
}
