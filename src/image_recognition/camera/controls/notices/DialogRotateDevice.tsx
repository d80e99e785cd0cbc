import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { AnimatedIcon } from '@/image_recognition/camera/controls/notices/AnimatedIcon';
import {
  NoticeLayer,
  type NoticeLayerProps,
} from '@/image_recognition/camera/controls/notices/NoticeLayer';
import { VGap } from '@/ui/components/VGap';
import { Color } from '@/ui/theme/Color';
import { BodyInvertText } from '@/ui/typography/TypographyIndex';

interface DialogRotateDeviceProps extends Pick<NoticeLayerProps, 'testID' | 'backdropColor'> {
  isFreezer?: boolean;
}

/** Covers the camera until the phone is turned. */
export function DialogRotateDevice({ isFreezer = false, ...layer }: DialogRotateDeviceProps) {
  const { t } = useTranslation();
  return (
    <NoticeLayer {...layer} color={Color.GRAY_900}>
      <AnimatedIcon isFreezer={isFreezer} />
      <VGap medium />
      <BodyInvertText align="center" color={Color.WHITE} transform="uppercase">
        {t(Resources.RI_DIALOG_ROTATE_TO_CONTINUE)}
      </BodyInvertText>
    </NoticeLayer>
  );
}
