import { createContext, useContext, useEffect, type RefObject } from 'react';
import type { View } from 'react-native';
import type { Signal } from '@/services/createSignal';
import { useLatest } from '@/ui/hooks/useLatest';

/** Changes whenever the page around the tables has moved; null outside such a page. */
export const PageMoves = createContext<Signal<object> | null>(null);

/** Reports how far below the screen's top a view begins, at first and whenever the page moves. */
export function usePagePosition(
  view: RefObject<View | null>,
  onPosition: (top: number, height: number) => void,
): { isOnPage: boolean } {
  const moves = useContext(PageMoves);
  const latestOnPosition = useLatest(onPosition);

  useEffect(() => {
    if (!moves) return;
    const tell = () =>
      view.current?.measureInWindow((_left, top, _width, height) =>
        latestOnPosition.current(top, height),
      );
    tell();
    return moves.subscribe(tell);
  }, [moves, view, latestOnPosition]);
  return { isOnPage: moves !== null };
}
