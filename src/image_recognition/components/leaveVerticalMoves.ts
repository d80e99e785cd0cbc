import type { CarouselPanGesture } from 'react-native-reanimated-carousel';

/** Leaves vertical drags to the scrolling view in or around the carousel. */
export function leaveVerticalMoves(gesture: CarouselPanGesture): void {
  gesture.activeOffsetX([-10, 10]).failOffsetY([-10, 10]);
  gesture.config.touchAction = 'pan-y';
}
