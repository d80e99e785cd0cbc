import { isAndroid } from '@/platform/os';

interface Strip {
  isReady: boolean;
  offsets: number[];
  /** The current mode's place; -1 when it isn't offered. */
  currentIndex: number;
}

/** Android would show the strip jump to its first place, so there it appears only afterwards. */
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
