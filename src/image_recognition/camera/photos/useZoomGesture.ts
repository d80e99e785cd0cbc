import { useMemo } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import {
  keepInside,
  zoomAround,
  type ZoomTransform,
} from '@/image_recognition/camera/photos/zoomAround';

interface ZoomOptions {
  maxScale: number;
  isMovable: boolean;
  onTransform?: (transform: ZoomTransform) => void;
}

const AT_REST: ZoomTransform = { scale: 1, x: 0, y: 0 };

/**
 * The gestures that zoom and move the content. They run on the UI thread without rendering again.
 */
export function useZoomGesture({ maxScale, isMovable, onTransform }: ZoomOptions) {
  const box = useSharedValue({ width: 0, height: 0 });
  const transform = useSharedValue(AT_REST);
  const start = useSharedValue(AT_REST);
  const startFingers = useSharedValue({ x: 0, y: 0 });

  const gesture = useMemo(() => {
    const report = () => {
      'worklet';
      if (onTransform) scheduleOnRN(onTransform, transform.get());
    };
    const pinch = Gesture.Pinch()
      .onStart(({ focalX, focalY }) => {
        start.set(transform.get());
        startFingers.set({ x: focalX, y: focalY });
      })
      .onUpdate(({ scale, focalX, focalY, numberOfPointers }) => {
        // After one finger is lifted, the remaining one would pull the picture to itself.
        if (numberOfPointers < 2) return;
        const wanted = Math.min(Math.max(start.get().scale * scale, 1), maxScale);
        const fingers = { from: startFingers.get(), to: { x: focalX, y: focalY } };
        transform.set(zoomAround(start.get(), wanted, fingers, box.get()));
      })
      .onEnd(report);
    const pan = Gesture.Pan()
      .enabled(isMovable)
      .maxPointers(1)
      .onStart(() => start.set(transform.get()))
      .onUpdate(({ translationX, translationY }) => {
        const { scale, x, y } = start.get();
        const moved = { scale, x: x + translationX, y: y + translationY };
        transform.set(keepInside(moved, box.get()));
      })
      .onEnd(report);
    return Gesture.Race(pinch, pan);
  }, [box, isMovable, maxScale, onTransform, start, startFingers, transform]);

  const style = useAnimatedStyle(() => {
    const { scale, x, y } = transform.get();
    return { transform: [{ translateX: x }, { translateY: y }, { scale }] };
  });
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const { width, height } = nativeEvent.layout;
    box.set({ width, height });
  };

  return { gesture, style, onLayout };
}
