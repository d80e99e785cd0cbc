import { StyleSheet, View } from 'react-native';
import { Divisor } from '@/image_recognition/camera/photos/Divisor';
import { usePhotoPreview } from '@/image_recognition/camera/photos/usePhotoPreview';
import { Image } from '@/image_recognition/components/Image';
import { formatFilePhotoPath } from '@/image_recognition/files/photoPaths';
import { ScreenOrientation } from '@/image_recognition/state/enums/camera';
import { Color } from '@/ui/theme/Color';

/** Shows the end of the freezer's last photo, where the next one must continue. */
export function FreezerSlicedPreviewPhoto({ imageUri }: { imageUri: string }) {
  const { rotatedURI = imageUri, onLayout } = usePhotoPreview({
    uri: imageUri,
    orientation: ScreenOrientation.LANDSCAPE_LEFT,
  });
  return (
    <View pointerEvents="none" style={StyleSheet.absoluteFill}>
      <View style={styles.photo} onLayout={onLayout}>
        <Image
          source={{ uri: formatFilePhotoPath(rotatedURI) }}
          contentFit="cover"
          style={[StyleSheet.absoluteFill, styles.image]}
        />
      </View>
      <Divisor customStyle={styles.line} />
    </View>
  );
}

const styles = StyleSheet.create({
  // Only the lowest tenth of the photo lies inside the camera's picture.
  photo: {
    position: 'absolute',
    top: '-90%',
    width: '100%',
    height: '100%',
    overflow: 'hidden',
    backgroundColor: Color.BLACK,
  },
  image: { opacity: 0.5 },
  line: { top: '10%', bottom: 'auto' },
});
