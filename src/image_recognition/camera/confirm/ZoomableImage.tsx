import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { PhotoCaption } from '@/image_recognition/camera/confirm/PhotoCaption';
import { ZoomableViewContainer } from '@/image_recognition/camera/photos/ZoomableViewContainer';
import { Image } from '@/image_recognition/components/Image';
import { formatFilePhotoPath } from '@/image_recognition/files/photoPaths';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';

interface ZoomableImageProps {
  path: string;
}

/** A photo that fills its area, with the question whether to keep it. */
export function ZoomableImage({ path }: ZoomableImageProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.area}>
      <ZoomableViewContainer maxScale={3} isMovable={false}>
        <Image
          source={{ uri: formatFilePhotoPath(path) }}
          contentFit="cover"
          style={StyleSheet.absoluteFill}
        />
      </ZoomableViewContainer>
      <PhotoCaption bottom={Spacing.EXTRA_SMALL}>
        {t(Resources.RI_IS_FINAL_PHOTO_YOU_WANT_TO_UPLOAD)}
      </PhotoCaption>
    </View>
  );
}

const styles = StyleSheet.create({ area: { flex: 1, backgroundColor: Color.BLACK } });
