import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';

/** In milliseconds. */
const PAUSE = 300;

let cameBackAt = 0;

export function areRowPressesPaused(): boolean {
  const timeSince = Date.now() - cameBackAt;
  // Negative when the phone's clock was set back.
  return timeSince >= 0 && timeSince < PAUSE;
}

/**
 * The second tap of a double tap on another screen's button lands on the row that comes to light
 * under it: for a moment the rows of a screen that has come back take no press.
 */
export function useRowPressPause(): void {
  const hasLeft = useRef(false);
  useFocusEffect(
    useCallback(() => {
      if (hasLeft.current) cameBackAt = Date.now();
      return () => {
        hasLeft.current = true;
      };
    }, []),
  );
}
