import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { FreezerSensorDialog } from '@/image_recognition/camera/controls/notices/FreezerSensorDialog';
import { NoticeLayer } from '@/image_recognition/camera/controls/notices/NoticeLayer';
import { useFreezerSensorDialog } from '@/image_recognition/camera/controls/notices/useFreezerSensorDialog';
import { PhotoGuide } from '@/image_recognition/components/PhotoGuide';
import { widthPercentageToDP } from '@/image_recognition/components/screenScale';
import { PhotoMode } from '@/image_recognition/state/enums/modules';
import { VGap } from '@/ui/components/VGap';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { BodyInvertText } from '@/ui/typography/TypographyIndex';

/** Covers the camera until the phone is held as a chest freezer needs it. */
export function FreezerDialogRotateDevice() {
  const { t } = useTranslation();
  const sensorDialog = useFreezerSensorDialog();
  return (
    <NoticeLayer testID="freezer-dialog-rotate-device" color={Color.WHITE}>
      <FreezerSensorDialog {...sensorDialog} />
      <PhotoGuide
        photoMode={PhotoMode.HORIZONTAL}
        width={widthPercentageToDP('50%') - 2 * Spacing.MEDIUM}
        height={150}
      />
      <VGap medium />
      <BodyInvertText align="center" color={Color.BLACK_900} transform="uppercase">
        {t(Resources.RI_DIALOG_ROTATE_TO_CONTINUE)}
      </BodyInvertText>
    </NoticeLayer>
  );
}
