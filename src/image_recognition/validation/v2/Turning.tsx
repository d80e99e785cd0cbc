import { useEffect, type ReactNode } from 'react';
import Animated from 'react-native-reanimated';
import { useRotation } from '@/image_recognition/validation/useRotation';

interface TurningProps {
  turnMs?: number;
  children: ReactNode;
}

/** Turns what it shows, for as long as it shows it. */
export function Turning({ turnMs, children }: TurningProps) {
  const { style, start, stop } = useRotation(turnMs);
  useEffect(() => {
    start();
    return stop;
  }, [start, stop]);
  return <Animated.View style={style}>{children}</Animated.View>;
}
