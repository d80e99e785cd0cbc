import { StyleSheet, View } from 'react-native';
import { LastPhotoPreviewType } from '@/image_recognition/camera/v2/lastPhoto/LastPhotoPreviewType';
import { LeftPhotoPreview } from '@/image_recognition/camera/v2/lastPhoto/LeftPhotoPreview';
import { UpperPhotoPreview } from '@/image_recognition/camera/v2/lastPhoto/UpperPhotoPreview';
import { useCameraLastPhotoPreview } from '@/image_recognition/camera/v2/lastPhoto/useCameraLastPhotoPreview';

/**
 * Shows the edge of the last photo, so that the promoter can continue the next one exactly there.
 */
export function CameraLastPhotoPreview() {
  const { isVisible, lastPhotoURI, type } = useCameraLastPhotoPreview();
  if (!isVisible || !lastPhotoURI) return null;

  const PhotoPreview = type === LastPhotoPreviewType.LEFT ? LeftPhotoPreview : UpperPhotoPreview;
  return (
    <View pointerEvents="box-none" style={styles.layer}>
      <PhotoPreview uri={lastPhotoURI} />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
});
