import { StyleSheet, View } from 'react-native';
import { OnePhotoLayout } from '@/image_recognition/camera/photos/OnePhotoLayout';
import { ThreePhotoLayout } from '@/image_recognition/camera/photos/ThreePhotoLayout';
import { TwoPhotoLayout } from '@/image_recognition/camera/photos/TwoPhotoLayout';
import { useReleasedImageMemory } from '@/image_recognition/camera/photos/useReleasedImageMemory';
import { ZoomableViewContainer } from '@/image_recognition/camera/photos/ZoomableViewContainer';
import { PhotoPreviewerTestIds } from '@/image_recognition/components/testIds';
import type { ImageResizeModes } from '@/image_recognition/state/enums/camera';
import { Color } from '@/ui/theme/Color';

interface PhotoPreviewerProps {
  /** The addresses of a module's photos, in the order in which they were taken. */
  photos: string[];
  /** Shows the numbers and the seams of several photos. */
  displayOverlay?: boolean;
  zoomable?: boolean;
  /** How a single photo fits into its area. */
  resizeMode?: ImageResizeModes;
}

/** A module's photos. Several photos are joined as the service will join them. */
export function PhotoPreviewer({
  photos,
  displayOverlay = true,
  zoomable = true,
  resizeMode,
}: PhotoPreviewerProps) {
  useReleasedImageMemory();
  const StackLayout = photos.length === 2 ? TwoPhotoLayout : ThreePhotoLayout;
  const layout =
    photos.length === 1 ? (
      <OnePhotoLayout uri={photos[0]} resizeMode={resizeMode} />
    ) : (
      <StackLayout images={photos} displayMasks={displayOverlay} />
    );
  return (
    <View testID={PhotoPreviewerTestIds.layoutWrapper} style={styles.box}>
      {zoomable ? <ZoomableViewContainer>{layout}</ZoomableViewContainer> : layout}
    </View>
  );
}

const styles = StyleSheet.create({ box: { flex: 1, backgroundColor: Color.BLACK } });
