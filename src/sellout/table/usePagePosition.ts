import { createContext, useContext, useEffect, type RefObject } from 'react';
import { useWindowDimensions, type View } from 'react-native';
import type { Signal } from '@/services/createSignal';
import { useLatest } from '@/ui/hooks/useLatest';

/** Changes whenever the page around the tables has moved; null outside such a page. */
export const PageMoves = createContext<Signal<object> | null>(null);

/**
 * Reports how far below the screen's top a view begins: at first, whenever the page moves, and when
 * the window's height changes, since a higher window shows more of a page that stands still.
 */
export function usePagePosition(
  view: RefObject<View | null>,
  onPosition: (top: number, height: number) => void,
): { isOnPage: boolean } {
  const moves = useContext(PageMoves);
  const latestOnPosition = useLatest(onPosition);
  const { height: screen } = useWindowDimensions();

  useEffect(() => {
    if (!moves) return;
    const tell = () =>
      view.current?.measureInWindow((_left, top, _width, height) =>
        latestOnPosition.current(top, height),
      );
    tell();
    return moves.subscribe(tell);
  }, [moves, view, latestOnPosition, screen]);
  return { isOnPage: moves !== null };
}
