import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { CameraContainersTestIds } from '@/image_recognition/components/testIds';
import { HeaderButton } from '@/image_recognition/camera/controls/HeaderButton';
import { useCameraStore } from '@/image_recognition/state/stores/useCameraStore';
import { Row } from '@/ui/components/Row';
import { Close, FlashIcon, NoFlashIcon } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';

interface HeaderProps {
  onClose: () => void;
  isFlashSupported: boolean;
}

const ICON_SIZE = 28;

/** Closes the first-generation camera and turns its flash on and off. */
export function Header({ onClose, isFlashSupported }: HeaderProps) {
  const { t } = useTranslation();
  const isFlashOn = useCameraStore.use.isFlashOn() && isFlashSupported;
  const FlashStateIcon = isFlashOn ? FlashIcon : NoFlashIcon;

  return (
    <Row align="center" justify="space-between" style={styles.header}>
      <HeaderButton
        testID={CameraContainersTestIds.closeCameraButton}
        label={t(Resources.BACK)}
        onPress={onClose}
      >
        <Close width={ICON_SIZE} height={ICON_SIZE} color={Color.WHITE} />
      </HeaderButton>
      <HeaderButton
        testID={CameraContainersTestIds.flashCameraButton}
        label="Flash"
        isOn={isFlashOn}
        disabled={!isFlashSupported}
        onPress={useCameraStore.getState().toggleFlash}
      >
        <FlashStateIcon
          width={ICON_SIZE}
          height={ICON_SIZE}
          color={isFlashSupported ? Color.WHITE : Color.GRAY}
        />
      </HeaderButton>
    </Row>
  );
}

const styles = StyleSheet.create({ header: { padding: Spacing.SMALL } });
