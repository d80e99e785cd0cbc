import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Resources } from '@/i18n/Resources';
import { CameraContainersTestIds } from '@/image_recognition/components/testIds';
import { HeaderButton } from '@/image_recognition/camera/controls/HeaderButton';
import { Styles } from '@/image_recognition/camera/controls/pages/CameraPage.styles';
import { Close } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';
import { useStyles } from '@/ui/theme/useStyles';

interface CameraPageProps {
  children: ReactNode;
  /** Leaves the camera; a page that doesn't pass by itself needs it. */
  onClose?: () => void;
}

/** What stands in the camera's place while there is no picture. */
export function CameraPage({ children, onClose }: CameraPageProps) {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  return (
    <SafeAreaView style={styles.page}>
      {onClose && (
        <View style={styles.header}>
          <HeaderButton
            testID={CameraContainersTestIds.closeCameraButton}
            label={t(Resources.BACK)}
            onPress={onClose}
          >
            <Close width={28} height={28} color={Color.WHITE} />
          </HeaderButton>
        </View>
      )}
      <View style={styles.content}>{children}</View>
    </SafeAreaView>
  );
}
