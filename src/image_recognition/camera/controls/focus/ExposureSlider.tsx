import { StyleSheet, type ViewStyle } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';
import {
  FOCUS_YELLOW,
  SLIDER_LENGTH,
  SLIDER_THICKNESS,
  THUMB_SIZE,
  TRACK_WIDTH,
} from '@/image_recognition/camera/controls/focus/exposureSliderSizes';
import {
  useExposureSlider,
  type ExposureSliderState,
} from '@/image_recognition/camera/controls/focus/useExposureSlider';
import { Sun } from '@/ui/icons/IconsIndex';
import { Spacing } from '@/ui/theme/Spacing';
import { size } from '@/ui/theme/StylesFactory';
import { ZIndex } from '@/ui/theme/ZIndex';

interface ExposureSliderProps extends ExposureSliderState {
  /** Places the slider. */
  containerStyle?: ViewStyle;
  /** Moves, turns and fades the slider. */
  animatedStyle?: AnimatedStyle<ViewStyle>;
}

/** A vertical slider that makes the camera's picture brighter towards its top. */
export function ExposureSlider({ containerStyle, animatedStyle, ...state }: ExposureSliderProps) {
  const slider = useExposureSlider(state);
  if (!state.isVisible) return null;

  const track = [styles.track, slider.trackOpacityStyle];
  return (
    <GestureDetector gesture={slider.panGesture}>
      <Animated.View
        testID="camera-exposure-slider"
        style={[
          styles.slider,
          containerStyle ?? (animatedStyle ? undefined : styles.ownPlace),
          animatedStyle,
        ]}
        onLayout={slider.onLayout}
      >
        {slider.isExpanded && (
          <>
            <Animated.View style={[track, styles.trackTop, slider.trackTopAnimatedStyle]} />
            <Animated.View style={[track, styles.trackBottom, slider.trackBottomAnimatedStyle]} />
          </>
        )}
        <Animated.View
          testID="camera-exposure-thumb"
          style={[styles.thumb, slider.thumbAnimatedStyle]}
        >
          <Sun width={THUMB_SIZE} height={THUMB_SIZE} />
        </Animated.View>
      </Animated.View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  slider: {
    position: 'absolute',
    zIndex: ZIndex.SYSTEM,
    ...size(SLIDER_THICKNESS + 2 * Spacing.SMALL, SLIDER_LENGTH),
    alignItems: 'center',
  },
  ownPlace: { right: Spacing.SMALL, top: '20%' },
  thumb: size(THUMB_SIZE, THUMB_SIZE),
  track: {
    position: 'absolute',
    width: TRACK_WIDTH,
    borderRadius: TRACK_WIDTH / 2,
    backgroundColor: FOCUS_YELLOW,
  },
  trackTop: { top: 0 },
  trackBottom: { bottom: 0 },
});
