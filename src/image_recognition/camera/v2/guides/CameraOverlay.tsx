import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { RectGuideOverlay } from '@/image_recognition/camera/v2/guides/RectGuideOverlay';
import { SideLinesGuideOverlay } from '@/image_recognition/camera/controls/guides/SideLinesGuideOverlay';
import { useCameraOverlay } from '@/image_recognition/camera/v2/guides/useCameraOverlay';
import { PhotoMode } from '@/image_recognition/state/enums/modules';

/** Shows where in the picture the shelf or the freezer belongs. */
export function CameraOverlay() {
  const {
    protocol,
    screen,
    isPortraitOrientation,
    isFreezerOrientation,
    isInsufficientOrientation,
    onLayout,
  } = useCameraOverlay();

  const drawGuide = () => {
    if (protocol === PhotoMode.HORIZONTAL) return isFreezerOrientation && <RectGuideOverlay />;
    if (protocol === PhotoMode.INSUFFICIENT && !isInsufficientOrientation) return null;
    return <SideLinesGuideOverlay isPortrait={isPortraitOrientation} screen={screen} />;
  };
  return (
    <View pointerEvents="none" style={styles.overlay} onLayout={onLayout}>
      <Animated.View entering={FadeIn.duration(200)} style={styles.guide}>
        {drawGuide()}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, justifyContent: 'center' },
  guide: { width: '100%', height: '100%' },
});
