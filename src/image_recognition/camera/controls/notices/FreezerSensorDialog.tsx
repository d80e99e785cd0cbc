import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { Styles } from '@/image_recognition/camera/controls/notices/FreezerSensorDialog.styles';
import { PrimaryButton, SecondaryButton } from '@/ui/components/buttons/ButtonVariants';
import { ModalWindow } from '@/ui/components/ModalWindow';
import { VGap } from '@/ui/components/VGap';
import { Color } from '@/ui/theme/Color';
import { useStyles } from '@/ui/theme/useStyles';
import { BodyText, SubtitleSmallText } from '@/ui/typography/TypographyIndex';

interface FreezerSensorDialogProps {
  isOpen: boolean;
  onCancel: () => void;
  onConfirm: () => void;
}

/** Offers to stop using the gravity sensor to check how the phone is held. */
export function FreezerSensorDialog({ isOpen, onCancel, onConfirm }: FreezerSensorDialogProps) {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  return (
    <ModalWindow transparent visible={isOpen} animationType="fade" onRequestClose={onCancel}>
      <View style={styles.backdrop}>
        <View style={styles.card}>
          <SubtitleSmallText align="center" color={Color.BLACK_800}>
            {t(Resources.RI_BOTTOM_SHEET_ALERT_FREEZER_ROTATION_TITLE)}
          </SubtitleSmallText>
          <VGap medium />
          <BodyText align="center" color={Color.BLACK_800}>
            {t(Resources.RI_BOTTOM_SHEET_ALERT_FREEZER_ROTATION_DESCRIPTION)}
          </BodyText>
          <VGap medium />
          <View style={styles.buttons}>
            <SecondaryButton block size="large" textAlign="center" onPress={onConfirm}>
              {t(Resources.RI_BOTTOM_SHEET_ALERT_FREEZER_ROTATION_ACTION)}
            </SecondaryButton>
            <PrimaryButton block size="large" textAlign="center" onPress={onCancel}>
              {t(Resources.RI_BOTTOM_SHEET_ALERT_FREEZER_ROTATION_CANCEL)}
            </PrimaryButton>
          </View>
        </View>
      </View>
    </ModalWindow>
  );
}
