import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { Divisor } from '@/image_recognition/camera/photos/Divisor';
import { usePhotoPreview } from '@/image_recognition/camera/photos/usePhotoPreview';
import { Image } from '@/image_recognition/components/Image';
import { heightPercentageToDP } from '@/image_recognition/components/screenScale';
import { CameraScreenV2TestIds } from '@/image_recognition/components/testIds';
import { ScreenOrientation } from '@/image_recognition/state/enums/camera';

/** The last photo of the chest freezer, on the promoter's left. */
export function LeftPhotoPreview({ uri }: { uri: string }) {
  const { t } = useTranslation();
  const { rotatedURI, isOpacityActive, changeIsOpacityActive, onLayout } = usePhotoPreview({
    uri,
    // A phone that lies flat reports no usable orientation, but over a freezer it is always held
    // this way.
    orientation: ScreenOrientation.LANDSCAPE_LEFT,
  });

  return (
    <View style={styles.band}>
      <Pressable
        testID={CameraScreenV2TestIds.lastPhotoPreviewLeft}
        accessibilityRole="imagebutton"
        accessibilityLabel={t(Resources.RI_PHOTO)}
        style={[styles.photo, isOpacityActive && styles.active]}
        onPress={changeIsOpacityActive}
        onLayout={onLayout}
      >
        {rotatedURI && (
          <Image
            source={{ uri: rotatedURI }}
            contentFit="cover"
            // Shows the end of the last photo, where a promoter who moves to the right continues.
            contentPosition="bottom"
            style={StyleSheet.absoluteFill}
          />
        )}
      </Pressable>
      <Divisor />
    </View>
  );
}

const styles = StyleSheet.create({
  band: { position: 'absolute', top: 0, left: 0, right: 0, height: heightPercentageToDP('15%') },
  photo: { flex: 1, overflow: 'hidden', opacity: 0.5 },
  active: { opacity: 0.9 },
});
