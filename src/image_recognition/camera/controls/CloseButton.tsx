import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { CameraContainersTestIds } from '@/image_recognition/components/testIds';
import { HeaderButton } from '@/image_recognition/camera/controls/HeaderButton';
import { Close } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';

interface CloseButtonProps {
  onPress: () => void;
}

export function CloseButton({ onPress }: CloseButtonProps) {
  const { t } = useTranslation();
  return (
    <HeaderButton
      testID={CameraContainersTestIds.closeCameraButton}
      label={t(Resources.BACK)}
      onPress={onPress}
    >
      <Close width={28} height={28} color={Color.WHITE} />
    </HeaderButton>
  );
}
