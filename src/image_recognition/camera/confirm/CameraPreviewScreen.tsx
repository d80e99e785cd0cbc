import { StatusBar, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Styles } from '@/image_recognition/camera/confirm/CameraPreviewScreen.styles';
import { ConfirmPhotoDialog } from '@/image_recognition/camera/confirm/ConfirmPhotoDialog';
import { EmptyResult } from '@/image_recognition/camera/confirm/EmptyResult';
import { Footer } from '@/image_recognition/camera/confirm/Footer';
import { FullScreenButton } from '@/image_recognition/camera/confirm/FullScreenButton';
import { PreviewWaitingResult } from '@/image_recognition/camera/confirm/PreviewWaitingResult';
import { useCameraPreviewScreen } from '@/image_recognition/camera/confirm/useCameraPreviewScreen';
import { PhotoPreviewer } from '@/image_recognition/camera/photos/PhotoPreviewer';
import { CameraPreviewScreenTestIds } from '@/image_recognition/components/testIds';
import { Color } from '@/ui/theme/Color';
import { useStyles } from '@/ui/theme/useStyles';

/** Asks the promoter whether to keep the new photo. */
export function CameraPreviewScreen() {
  const styles = useStyles(Styles);
  const preview = useCameraPreviewScreen();
  const { images, isFullScreen } = preview;

  let content = <PreviewWaitingResult />;
  if (preview.isProcessed) {
    content =
      images.length === 0 ? (
        <EmptyResult />
      ) : (
        <>
          <FullScreenButton open={isFullScreen} onPress={preview.toggleFullScreen} />
          <View style={styles.photos}>
            <PhotoPreviewer photos={images} />
            <ConfirmPhotoDialog fullscreen={isFullScreen} hasFailed={preview.hasSavingFailed} />
          </View>
          <Footer isHidden={isFullScreen} onPressConfirm={preview.confirm} />
        </>
      );
  }
  return (
    <SafeAreaView style={styles.screen}>
      <StatusBar animated barStyle="light-content" backgroundColor={Color.BLACK} />
      <View testID={CameraPreviewScreenTestIds.rootView} style={styles.root}>
        {content}
      </View>
    </SafeAreaView>
  );
}
