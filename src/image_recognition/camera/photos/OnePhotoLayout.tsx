import { StyleSheet } from 'react-native';
import { Image } from '@/image_recognition/components/Image';
import { PhotoPreviewerTestIds } from '@/image_recognition/components/testIds';
import { ImageResizeModes } from '@/image_recognition/state/enums/camera';
import { Color } from '@/ui/theme/Color';

interface OnePhotoLayoutProps {
  uri: string;
  resizeMode?: ImageResizeModes;
}

const CONTENT_FITS = { contain: 'contain', cover: 'cover', stretch: 'fill' } as const;

export function OnePhotoLayout({
  uri,
  resizeMode = ImageResizeModes.CONTAIN,
}: OnePhotoLayoutProps) {
  return (
    <Image
      testID={PhotoPreviewerTestIds.onePhotoLayoutImage}
      source={{ uri }}
      contentFit={CONTENT_FITS[resizeMode]}
      style={styles.photo}
    />
  );
}

const styles = StyleSheet.create({
  photo: { flexGrow: 1, width: '100%', backgroundColor: Color.BLACK },
});
