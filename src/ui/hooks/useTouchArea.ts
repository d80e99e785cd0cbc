import { useState } from 'react';
import type { Insets, LayoutChangeEvent } from 'react-native';

/** The smallest size that a finger hits without aiming. */
const FINGER = 44;

/** Makes a small control's touch area as large as a finger. */
export function useTouchArea() {
  const [hitSlop, setHitSlop] = useState<Insets>();

  const fitFinger = ({ nativeEvent }: LayoutChangeEvent) => {
    const { width, height } = nativeEvent.layout;
    const horizontal = Math.max(0, (FINGER - width) / 2);
    const vertical = Math.max(0, (FINGER - height) / 2);
    if (horizontal === (hitSlop?.left ?? 0) && vertical === (hitSlop?.top ?? 0)) return;
    setHitSlop({ left: horizontal, right: horizontal, top: vertical, bottom: vertical });
  };
  return { hitSlop, fitFinger };
}
