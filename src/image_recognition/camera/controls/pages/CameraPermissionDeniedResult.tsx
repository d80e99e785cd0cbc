import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { CameraPage } from '@/image_recognition/camera/controls/pages/CameraPage';
import { camera } from '@/platform/camera/camera';
import { PrimaryButton } from '@/ui/components/buttons/ButtonVariants';
import { VGap } from '@/ui/components/VGap';
import { CameraButtonIcon } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { ellipse } from '@/ui/theme/StylesFactory';
import { BodyText, Headline6Text } from '@/ui/typography/TypographyIndex';

interface CameraPermissionDeniedResultProps {
  /** Closes the camera, as its own close button does. */
  onClose: () => void;
}

const ICON_SIZE = 100;

/** Opens the system's page on which the user can give the app its permissions. */
const openCameraSettings = (): void => void camera.openSettings();

export function CameraPermissionDeniedResult({ onClose }: CameraPermissionDeniedResultProps) {
  const { t } = useTranslation();
  return (
    <CameraPage onClose={onClose}>
      <View style={styles.content}>
        <Headline6Text align="center" color={Color.BLACK_900}>
          {t(Resources.RI_PERMISSION_NEEDED)}
        </Headline6Text>
        <VGap large />
        <View style={styles.circle}>
          <CameraButtonIcon
            width={ICON_SIZE}
            height={ICON_SIZE}
            colors={{ camera: Color.WHITE, circle: Color.TRANSPARENT }}
          />
        </View>
        <VGap large />
        <View style={styles.message}>
          <BodyText align="center" color={Color.BLACK_500}>
            {t(Resources.RI_PERMISSION_DENIED_CAMERA_MESSAGE)}
          </BodyText>
        </View>
      </View>
      <View style={styles.footer}>
        <PrimaryButton block size="large" onPress={openCameraSettings}>
          {t(Resources.RI_CAMERA_PERMISSION_ALLOW_BUTTON)}
        </PrimaryButton>
      </View>
    </CameraPage>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  circle: { ...ellipse(ICON_SIZE), backgroundColor: Color.BLACK_200 },
  message: { paddingHorizontal: Spacing.HUGE },
  footer: { paddingBottom: Spacing.MEDIUM },
});
