import { isAndroid } from '@/platform/os';

interface Strip {
  isReady: boolean;
  offsets: number[];
  /** The current mode's index; -1 when that mode isn't offered. */
  currentIndex: number;
}

/**
 * On Android the strip visibly jumps to its first position, so it stays hidden until it is there.
 */
export function getStripPresence({ isReady, offsets, currentIndex }: Strip) {
  const isHidden = isAndroid() && !isReady;
  return {
    opacity: isHidden ? 0 : 1,
    pointerEvents: isHidden ? ('none' as const) : ('auto' as const),
    contentOffset:
      isAndroid() && isReady && offsets.length > 0
        ? { x: offsets[currentIndex] ?? 0, y: 0 }
        : undefined,
  };
}
