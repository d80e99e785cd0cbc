import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { CameraModalButtons } from '@/image_recognition/camera/v2/modals/CameraModalButtons';
import type { CameraModalContentProps } from '@/image_recognition/camera/v2/modals/CameraModalContentProps';
import { GUIDE_SIZE, modalStyles } from '@/image_recognition/camera/v2/modals/modalStyles';
import { PhotoGuide } from '@/image_recognition/components/PhotoGuide';
import { CameraScreenV2TestIds } from '@/image_recognition/components/testIds';
import { PhotoMode } from '@/image_recognition/state/enums/modules';
import { VGap } from '@/ui/components/VGap';
import { Color } from '@/ui/theme/Color';
import { BodyText } from '@/ui/typography/TypographyIndex';

export function KeepTakingPhotoCameraModalContent({
  onConfirm,
  onCancel,
}: CameraModalContentProps) {
  const { t } = useTranslation();
  return (
    <View testID="keep-taking-photo-modal-content" style={[modalStyles.wide, modalStyles.centered]}>
      <View style={[modalStyles.body, modalStyles.centered]}>
        <View testID="keep-taking-photo-image">
          <PhotoGuide photoMode={PhotoMode.HORIZONTAL} {...GUIDE_SIZE} />
        </View>
        <VGap small />
        <BodyText align="center" color={Color.BLACK_800}>
          {t(Resources.RI_DIALOG_KEEP_PHOTOS_SAME_FREEZER)}
        </BodyText>
      </View>
      <VGap medium />
      <CameraModalButtons
        answers={[
          {
            label: t(Resources.YES),
            testID: CameraScreenV2TestIds.keepTakingPhotoConfirmButton,
            onPress: onConfirm,
          },
          {
            label: t(Resources.NO),
            testID: CameraScreenV2TestIds.keepTakingPhotoCancelButton,
            onPress: onCancel,
          },
        ]}
      />
    </View>
  );
}
