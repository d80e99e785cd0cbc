import { StyleSheet, View, type ViewStyle } from 'react-native';
import { isLandscapeLeft } from '@/image_recognition/camera/device/orientationRules';
import { Divisor } from '@/image_recognition/camera/photos/Divisor';
import { usePhotoPreview } from '@/image_recognition/camera/photos/usePhotoPreview';
import { Image } from '@/image_recognition/components/Image';
import { formatFilePhotoPath } from '@/image_recognition/files/photoPaths';
import type { ScreenOrientation } from '@/image_recognition/state/enums/camera';
import { Color } from '@/ui/theme/Color';

interface SlicedPreviewPhotoProps {
  imageUri: string;
  orientation: ScreenOrientation;
  /** Shows the photo more clearly. */
  changeOpacity: boolean;
}

/** Shows the end of the last photo, where the next one must continue. */
export function SlicedPreviewPhoto({
  imageUri,
  orientation,
  changeOpacity,
}: SlicedPreviewPhotoProps) {
  const { rotatedURI = imageUri, onLayout } = usePhotoPreview({ uri: imageUri, orientation });
  const { wrapper, imageContainer } = getStylesFromOrientationChanges(orientation);
  return (
    <View pointerEvents="none" style={StyleSheet.absoluteFill}>
      <View style={[styles.photo, imageContainer]} onLayout={onLayout}>
        <Image
          source={{ uri: formatFilePhotoPath(rotatedURI) }}
          contentFit="cover"
          style={[StyleSheet.absoluteFill, { opacity: changeOpacity ? 0.9 : 0.5 }]}
        />
      </View>
      <Divisor orientation="vertical" customStyle={wrapper} />
    </View>
  );
}

/** Only a quarter of the photo lies inside the camera's picture. */
const getStylesFromOrientationChanges = (
  orientation: ScreenOrientation,
): Record<'wrapper' | 'imageContainer', ViewStyle> =>
  isLandscapeLeft(orientation)
    ? { wrapper: { right: '25%' }, imageContainer: { left: '75%' } }
    : { wrapper: { left: '25%' }, imageContainer: { left: '-75%' } };

const styles = StyleSheet.create({
  photo: {
    position: 'absolute',
    width: '100%',
    height: '100%',
    overflow: 'hidden',
    backgroundColor: Color.BLACK,
  },
});
