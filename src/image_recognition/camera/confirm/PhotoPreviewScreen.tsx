import { useNavigation } from '@react-navigation/native';
import { StatusBar, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { CloseButton } from '@/image_recognition/camera/controls/CloseButton';
import { PhotoPreviewer } from '@/image_recognition/camera/photos/PhotoPreviewer';
import { formatFilePhotoPathList } from '@/image_recognition/files/photoPaths';
import type { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { useRouteParams } from '@/services/navigation/useRouteParams';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { ZIndex } from '@/ui/theme/ZIndex';

/** Shows a module's photos, whose files lie on this phone or on a server. */
export function PhotoPreviewScreen() {
  const navigation = useNavigation();
  const { imagesUri } = useRouteParams<typeof NavigationRoutes.IMAGE_RECOGNITION_PHOTO_PREVIEW>();
  return (
    <SafeAreaView testID="photo-preview-screen-wrapper" style={styles.screen}>
      <StatusBar animated barStyle="light-content" backgroundColor={Color.BLACK} />
      <View style={styles.photos}>
        <PhotoPreviewer photos={formatFilePhotoPathList(imagesUri)} />
        <View style={styles.close}>
          <CloseButton onPress={() => navigation.goBack()} />
        </View>
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.BLACK },
  photos: { flex: 1 },
  close: {
    position: 'absolute',
    top: Spacing.SMALL,
    right: Spacing.SMALL,
    zIndex: ZIndex.OVERLAY,
  },
});
