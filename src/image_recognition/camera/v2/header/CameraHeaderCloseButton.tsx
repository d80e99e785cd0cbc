import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { CloseCameraType } from '@/image_recognition/camera/v2/header/CloseCameraType';
import { CameraScreenV2TestIds } from '@/image_recognition/components/testIds';
import { Touchable } from '@/ui/components/Touchable';
import { Close } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';

interface CameraHeaderCloseButtonProps {
  onClose: (type: CloseCameraType) => void;
}

export function CameraHeaderCloseButton({ onClose }: CameraHeaderCloseButtonProps) {
  const { t } = useTranslation();
  return (
    <Touchable
      testID={CameraScreenV2TestIds.closeButton}
      accessibilityRole="button"
      accessibilityLabel={t(Resources.BACK)}
      hitSlop={Spacing.REGULAR}
      onPress={() => onClose(CloseCameraType.CLOSE_BUTTON)}
    >
      <Close width={Spacing.LARGE} height={Spacing.LARGE} color={Color.WHITE} />
    </Touchable>
  );
}
