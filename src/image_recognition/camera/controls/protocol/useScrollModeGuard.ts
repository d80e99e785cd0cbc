import { useCallback, useRef } from 'react';
import type { ModeEntry } from '@/image_recognition/camera/controls/protocol/ModeEntry';
import { useLatest } from '@/ui/hooks/useLatest';

/**
 * A strip that is hidden while it moves, or that a browser moves, never reports the end of its
 * movement.
 */
const LONGEST_MOVEMENT_MS = 1000;

/**
 * Remembers what the promoter is doing with a strip of modes, without rendering the strip again.
 */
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
    }, LONGEST_MOVEMENT_MS);
  }, []);

  /**
   * Ends the drag or press. Answers whether the strip may choose the mode on which it has stopped.
   */
  const endScroll = useCallback((changeMode: boolean): boolean => {
    const isStale = changeMode && newDragStarted.current;
    newDragStarted.current = false;
    isScrolling.current = false;
    if (isStale) return false;
    // The press that moved the strip has already chosen a mode.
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
