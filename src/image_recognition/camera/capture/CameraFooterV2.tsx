import { StyleSheet, View } from 'react-native';
import { CapturePhotoButton } from '@/image_recognition/camera/capture/CapturePhotoButton';
import { useCameraFooterV2 } from '@/image_recognition/camera/capture/useCameraFooterV2';

export function CameraFooterV2() {
  const { isDisabled, onCapturePhoto } = useCameraFooterV2();
  return (
    <View style={styles.footer}>
      <CapturePhotoButton onPress={onCapturePhoto} isDisabled={isDisabled} />
    </View>
  );
}

const styles = StyleSheet.create({ footer: { alignItems: 'center' } });
