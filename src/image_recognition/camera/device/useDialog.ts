import { useCallback, useEffect, useState } from 'react';
import { keyValueStorage } from '@/image_recognition/state/storage/keyValueStorage';

interface DialogOptions {
  /** Under which the showings are counted. */
  key: string;
  /** Leaves the dialog as it is, without counting or hiding. */
  stopTimer?: boolean;
  /** In milliseconds, until the dialog hides by itself. */
  timeout?: number;
}

const MAX_SHOWINGS = 4;

/** A hint that shows on the first openings of a screen, and later only when asked for. */
export function useDialog({ key, stopTimer = false, timeout = 8000 }: DialogOptions) {
  const [isVisible, setIsVisible] = useState(false);

  useEffect(() => {
    if (stopTimer) return;
    const showings = keyValueStorage.getNumber(key) ?? 0;
    if (showings < MAX_SHOWINGS) {
      // Counting is a write, so it can't be part of the drawing.
      // eslint-disable-next-line react-hooks/set-state-in-effect
      setIsVisible(true);
      keyValueStorage.set(key, showings + 1);
    }
    const timer = setTimeout(() => setIsVisible(false), timeout);
    return () => clearTimeout(timer);
  }, [key, stopTimer, timeout]);

  const show = useCallback(() => setIsVisible(true), []);
  const hide = useCallback(() => setIsVisible(false), []);
  return { isVisible, show, hide };
}
