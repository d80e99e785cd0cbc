import { useEffect } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useAngleDetection } from '@/image_recognition/camera/device/useAngleDetection';
import { useDeviceOrientation } from '@/image_recognition/camera/device/useDeviceOrientation';
import { AngleSideGuideLine } from '@/image_recognition/camera/v2/angle/AngleSideGuideLine';
import { getAngleGuide } from '@/image_recognition/camera/v2/angle/getAngleGuide';
import {
  FADE_ANIMATION_DURATION_MS,
  useOverlayVisibility,
} from '@/image_recognition/camera/v2/angle/useOverlayVisibility';
import { getTurnStyle } from '@/image_recognition/camera/controls/getTurnStyle';
import type { PhotoMode } from '@/image_recognition/state/enums/modules';
import { ZIndex } from '@/ui/theme/ZIndex';

interface AngleGuideOverlayProps {
  protocol: PhotoMode;
  testID?: string;
}

/** A line that is level while the phone is held correctly. */
export function AngleGuideOverlay({
  protocol,
  testID = 'angle-guide-overlay',
}: AngleGuideOverlayProps) {
  const reading = useAngleDetection(protocol) ?? null;
  const { orientation } = useDeviceOrientation();
  const { width, height } = useWindowDimensions();
  const shortSide = Math.min(width, height);
  const guide = getAngleGuide({ reading, protocol, orientation, shortSide });
  const rotation = useSharedValue(0);
  const opacity = useSharedValue(1);
  const { targetOpacity, isRendered } = useOverlayVisibility({ reading, guide, rotation });

  useEffect(() => {
    const duration = FADE_ANIMATION_DURATION_MS;
    opacity.set(withTiming(targetOpacity, { duration, easing: Easing.linear }));
  }, [targetOpacity, opacity]);

  const groupStyle = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  const centerStyle = useAnimatedStyle(() => ({
    transform: [{ rotate: `${rotation.get()}deg` }],
  }));

  if (!reading || !isRendered) return null;
  const { line, sideWidth, isPerfectlyAligned } = guide;
  const side = { width: sideWidth, height: line.height, color: line.color };
  return (
    <View testID={testID} pointerEvents="none" style={styles.overlay}>
      <Animated.View
        // The key gives each orientation a new group, so that the group isn't seen turning.
        key={`${protocol} ${guide.orientation}`}
        testID="angle-guide-line-group"
        style={[styles.group, getTurnStyle(guide.orientation), groupStyle]}
      >
        {!isPerfectlyAligned && <AngleSideGuideLine side="left" {...side} />}
        <Animated.View
          testID="angle-guide-line"
          style={[
            {
              width: line.width,
              height: line.height,
              borderRadius: line.height,
              backgroundColor: line.color,
            },
            centerStyle,
          ]}
        />
        {!isPerfectlyAligned && <AngleSideGuideLine side="right" {...side} />}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    zIndex: ZIndex.OVERLAY,
    alignItems: 'center',
    justifyContent: 'center',
  },
  group: { flexDirection: 'row', alignItems: 'center' },
});
