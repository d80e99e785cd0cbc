import type { ReactNode } from 'react';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { CloseButton } from '@/image_recognition/camera/controls/CloseButton';
import { Styles } from '@/image_recognition/camera/controls/pages/CameraPage.styles';
import { useStyles } from '@/ui/theme/useStyles';

interface CameraPageProps {
  children: ReactNode;
  /** Leaves the camera; a page that doesn't pass by itself needs it. */
  onClose?: () => void;
}

/** What stands in the camera's place while there is no picture. */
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
