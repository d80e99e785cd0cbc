import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { CameraModalButtons } from '@/image_recognition/camera/v2/modals/CameraModalButtons';
import { CameraModalCloseButton } from '@/image_recognition/camera/v2/modals/CameraModalCloseButton';
import type { CameraModalContentProps } from '@/image_recognition/camera/v2/modals/CameraModalContentProps';
import { modalStyles } from '@/image_recognition/camera/v2/modals/modalStyles';
import { CameraScreenV2TestIds } from '@/image_recognition/components/testIds';
import { Row } from '@/ui/components/Row';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { BodyText, SubtitleSmallText } from '@/ui/typography/TypographyIndex';

export function DiscardPhotoCameraModalContent({ onConfirm, onCancel }: CameraModalContentProps) {
  const { t } = useTranslation();
  return (
    <View style={modalStyles.card}>
      <Row align="center" justify="space-between">
        <View style={styles.title}>
          <SubtitleSmallText color={Color.BLACK_800}>
            {t(Resources.RI_DISCARD_INSUFFICIENT_DISTANCE_PHOTO_TITLE)}
          </SubtitleSmallText>
        </View>
        <CameraModalCloseButton
          testID="camera-modal-discard-photo-close-button"
          onPress={onCancel}
        />
      </Row>
      <BodyText color={Color.BLACK_800} style={modalStyles.body}>
        {t(Resources.RI_DISCARD_INSUFFICIENT_DISTANCE_PHOTO_DESCRIPTION)}
      </BodyText>
      <CameraModalButtons
        answers={[
          {
            label: t(Resources.DISCARD),
            testID: CameraScreenV2TestIds.discardPhotoConfirmButton,
            onPress: onConfirm,
          },
          {
            label: t(Resources.CANCEL),
            testID: CameraScreenV2TestIds.discardPhotoCancelButton,
            onPress: onCancel,
          },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // Leaves room for the close button.
  title: { flexShrink: 1, marginRight: Spacing.SMALL },
});
