import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { CameraModalButtons } from '@/image_recognition/camera/v2/modals/CameraModalButtons';
import { CameraModalCloseButton } from '@/image_recognition/camera/v2/modals/CameraModalCloseButton';
import type { CameraModalContentProps } from '@/image_recognition/camera/v2/modals/CameraModalContentProps';
import { GUIDE_SIZE, modalStyles } from '@/image_recognition/camera/v2/modals/modalStyles';
import { PhotoGuide } from '@/image_recognition/components/PhotoGuide';
import { CameraScreenV2TestIds } from '@/image_recognition/components/testIds';
import { PhotoMode } from '@/image_recognition/state/enums/modules';
import { VGap } from '@/ui/components/VGap';
import { Color } from '@/ui/theme/Color';
import { BodyText } from '@/ui/typography/TypographyIndex';

export function TakeThirdPhotoCameraModalContent({ onConfirm, onCancel }: CameraModalContentProps) {
  const { t } = useTranslation();
  return (
    <View style={[modalStyles.card, modalStyles.centered]}>
      <View style={styles.close}>
        <CameraModalCloseButton testID="camera-modal-third-photo-close-button" onPress={onCancel} />
      </View>
      <View style={[modalStyles.body, modalStyles.centered]}>
        <PhotoGuide photoMode={PhotoMode.INSUFFICIENT} {...GUIDE_SIZE} />
        <VGap small />
        <BodyText align="center" color={Color.BLACK_800}>
          {t(Resources.RI_DIALOG_THIRD_PHOTO_MESSAGE)}
        </BodyText>
      </View>
      <CameraModalButtons
        answers={[
          {
            label: t(Resources.YES),
            testID: CameraScreenV2TestIds.thirdPhotoConfirmButton,
            onPress: onConfirm,
          },
          {
            label: t(Resources.NO),
            testID: CameraScreenV2TestIds.thirdPhotoCancelButton,
            onPress: onCancel,
          },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({ close: { alignSelf: 'flex-end' } });
