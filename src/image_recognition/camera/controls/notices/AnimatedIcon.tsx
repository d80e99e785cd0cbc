import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useCrossFade } from '@/image_recognition/camera/controls/notices/useCrossFade';
import {
  VerticalOrientationAnimationFrame1,
  VerticalOrientationAnimationFrame2,
} from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';
import { size } from '@/ui/theme/StylesFactory';

interface AnimatedIconProps {
  /** Shows the phone being turned to the other side. */
  isFreezer?: boolean;
}

const SIZE = 75;
const icon = { width: SIZE, height: SIZE, color: Color.YELLOW_400 };

/** An animated phone that is turned on its side. */
export function AnimatedIcon({ isFreezer = false }: AnimatedIconProps) {
  const [firstStyle, secondStyle] = useCrossFade();
  return (
    <View style={[styles.icon, isFreezer && styles.mirrored]}>
      <Animated.View style={[StyleSheet.absoluteFill, firstStyle]}>
        <VerticalOrientationAnimationFrame1 {...icon} />
      </Animated.View>
      <Animated.View style={[StyleSheet.absoluteFill, secondStyle]}>
        <VerticalOrientationAnimationFrame2 {...icon} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  icon: size(SIZE, SIZE),
  mirrored: { transform: [{ scaleX: -1 }] },
});
