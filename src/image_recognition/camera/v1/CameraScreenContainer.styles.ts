import { StyleSheet } from 'react-native';
import { cameraAspectRatio } from '@/image_recognition/camera/device/cameraConstants';
import { verticalScale } from '@/image_recognition/components/screenScale';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';

export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.BLACK },
  // On a short phone the picture shrinks, so that the buttons keep their space.
  camera: { width: '100%', aspectRatio: 1 / cameraAspectRatio, flexShrink: 1 },
  footer: {
    flexGrow: 1,
    minHeight: verticalScale(161),
    paddingVertical: Spacing.SMALL,
    width: '100%',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    backgroundColor: Color.BLACK,
  },
});
