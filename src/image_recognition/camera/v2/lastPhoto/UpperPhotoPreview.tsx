import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { useDeviceOrientation } from '@/image_recognition/camera/device/useDeviceOrientation';
import { Divisor } from '@/image_recognition/camera/photos/Divisor';
import { usePhotoPreview } from '@/image_recognition/camera/photos/usePhotoPreview';
import { Image } from '@/image_recognition/components/Image';
import { CameraScreenV2TestIds } from '@/image_recognition/components/testIds';

/** The lower edge of the last stitched photo, at the upper edge of a phone held in landscape. */
export function UpperPhotoPreview({ uri }: { uri: string }) {
  const { t } = useTranslation();
  const { orientation } = useDeviceOrientation();
  const {
    rotatedURI,
    isOpacityActive,
    changeIsOpacityActive,
    isLandscapeLeftOrientation,
    onLayout,
  } = usePhotoPreview({ uri, orientation });

  return (
    <>
      <Pressable
        testID={CameraScreenV2TestIds.lastPhotoPreviewUpper}
        accessibilityRole="imagebutton"
        accessibilityLabel={t(Resources.RI_PHOTO)}
        style={[
          styles.photo,
          { left: isLandscapeLeftOrientation ? '75%' : '-75%' },
          isOpacityActive && styles.active,
        ]}
        onPress={changeIsOpacityActive}
        onLayout={onLayout}
      >
        {rotatedURI && (
          <Image source={{ uri: rotatedURI }} contentFit="cover" style={StyleSheet.absoluteFill} />
        )}
      </Pressable>
      {rotatedURI && (
        <Divisor
          orientation="vertical"
          customStyle={{ left: isLandscapeLeftOrientation ? '75%' : '25%' }}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  // The photo is as wide as the camera's picture, and three quarters of it lie outside.
  photo: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    width: '100%',
    overflow: 'hidden',
    opacity: 0.5,
  },
  active: { opacity: 0.9 },
});
