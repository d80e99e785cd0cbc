import { StyleSheet, View } from 'react-native';
import { ExposureSlider } from '@/image_recognition/camera/controls/focus/ExposureSlider';
import { FocusSquare } from '@/image_recognition/camera/controls/focus/FocusSquare';
import {
  useFocusExposureWrapper,
  type FocusExposureState,
} from '@/image_recognition/camera/controls/focus/useFocusExposureWrapper';
import { ZIndex } from '@/ui/theme/ZIndex';

/**
 * Shows the focus square and the exposure slider for a while after each tap on the camera's
 * picture.
 */
export function CameraFocusExposureWrapper(props: FocusExposureState) {
  const controls = useFocusExposureWrapper(props);
  if (!controls.isVisible) return null;
  return (
    <View pointerEvents="box-none" style={styles.layer}>
      <FocusSquare size={props.focusSize} animatedStyle={controls.focusAnimatedStyle} />
      <ExposureSlider
        {...controls.exposureProps}
        animatedStyle={controls.exposureAnimatedStyle}
        gestureAxis={controls.gestureAxis}
        gestureDirection={controls.gestureDirection}
        onInteractionStart={controls.onInteractionStart}
        onInteractionEnd={controls.onInteractionEnd}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: ZIndex.SYSTEM },
});
