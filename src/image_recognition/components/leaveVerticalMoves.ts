import type { CarouselPanGesture } from 'react-native-reanimated-carousel';

/** For a carousel in or around something that scrolls up and down. */
export function leaveVerticalMoves(gesture: CarouselPanGesture): void {
  gesture.activeOffsetX([-10, 10]).failOffsetY([-10, 10]);
  gesture.config.touchAction = 'pan-y';
}
