import type { ReactNode } from 'react';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { CloseButton } from '@/image_recognition/camera/controls/CloseButton';
import { Styles } from '@/image_recognition/camera/controls/pages/CameraPage.styles';
import { useStyles } from '@/ui/theme/useStyles';

interface CameraPageProps {
  children: ReactNode;
  /** Leaves the camera. Needed by pages that don't disappear by themselves. */
  onClose?: () => void;
}

/** A page that replaces the camera while there is no picture. */
export function CameraPage({ children, onClose }: CameraPageProps) {
  const styles = useStyles(Styles);
  return (
    <SafeAreaView style={styles.page}>
      {onClose && (
        <View style={styles.header}>
          <CloseButton onPress={onClose} />
        </View>
      )}
      <View style={styles.content}>{children}</View>
    </SafeAreaView>
  );
}
