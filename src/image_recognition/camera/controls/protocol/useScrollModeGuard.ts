import { useCallback, useRef } from 'react';
import type { ModeEntry } from '@/image_recognition/camera/controls/protocol/ModeEntry';
import { useLatest } from '@/ui/hooks/useLatest';

/** In milliseconds. A strip that is hidden on its way, or that a browser moves, never tells of its end. */
const LONGEST_MOVEMENT = 1000;

/** What the promoter is doing with a strip of modes; a change of it draws nothing again. */
export function useScrollModeGuard(cameraMode: ModeEntry[]) {
  const isScrolling = useRef(false);
  const newDragStarted = useRef(false);
  const isPressing = useRef(false);
  const cameraModeRef = useLatest(cameraMode);

  const onScrollBeginDrag = useCallback(() => {
    isScrolling.current = true;
    newDragStarted.current = true;
  }, []);
  const pressEnd = useRef<ReturnType<typeof setTimeout>>(undefined);
  const onPressBegin = useCallback(() => {
    isPressing.current = true;
    clearTimeout(pressEnd.current);
    pressEnd.current = setTimeout(() => {
      isPressing.current = false;
    }, LONGEST_MOVEMENT);
  }, []);

  /** Ends what was going on; answers whether the strip may choose the mode on which it rests. */
  const endScroll = useCallback((changeMode: boolean): boolean => {
    const isStale = changeMode && newDragStarted.current;
    newDragStarted.current = false;
    isScrolling.current = false;
    if (isStale) return false;
    // The press that moved the strip has chosen already.
    const wasPressed = isPressing.current;
    isPressing.current = false;
    return !wasPressed;
  }, []);

  return {
    isScrolling,
    newDragStarted,
    isPressing,
    cameraModeRef,
    onScrollBeginDrag,
    onPressBegin,
    endScroll,
  };
}
