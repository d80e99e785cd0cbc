import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { useZoomGesture } from '@/image_recognition/camera/photos/useZoomGesture';
import type { ZoomTransform } from '@/image_recognition/camera/photos/zoomAround';

interface ZoomableViewContainerProps {
  children: ReactNode;
  maxScale?: number;
  /** Lets one finger move the enlarged content. */
  isMovable?: boolean;
  /** Called after each gesture with the content's new scale and position. */
  onTransform?: (transform: ZoomTransform) => void;
}

/** Lets two fingers enlarge the content and one finger move it. */
export function ZoomableViewContainer({
  children,
  maxScale = 4,
  isMovable = true,
  onTransform,
}: ZoomableViewContainerProps) {
  const { gesture, onLayout, style } = useZoomGesture({ maxScale, isMovable, onTransform });
  return (
    <GestureDetector gesture={gesture}>
      <View style={styles.window} onLayout={onLayout}>
        <Animated.View style={[styles.content, style]}>{children}</Animated.View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, overflow: 'hidden' },
  content: { flex: 1 },
});
