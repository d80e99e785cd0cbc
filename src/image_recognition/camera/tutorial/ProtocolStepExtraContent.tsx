import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import {
  ChestFreezerPhotoIcon,
  SinglePhotoIcon,
  StitchPhotoIcon,
} from '@/ui/icons/ImageRecognitionIconsIndex';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { BodyInvertText, BodySmallText } from '@/ui/typography/TypographyIndex';

const PROTOCOLS = [
  {
    Icon: SinglePhotoIcon,
    title: Resources.RI_CAMERA_MODE_SINGLE_TITLE,
    description: Resources.RI_CAMERA_MODE_SINGLE_DESCRIPTION,
  },
  {
    Icon: StitchPhotoIcon,
    title: Resources.RI_CAMERA_MODE_STITCH_TITLE,
    description: Resources.RI_CAMERA_MODE_STITCH_DESCRIPTION,
  },
  {
    Icon: ChestFreezerPhotoIcon,
    title: Resources.RI_CAMERA_MODE_FREEZER_HORIZONTAL_TITLE,
    description: Resources.RI_CAMERA_MODE_FREEZER_HORIZONTAL_DESCRIPTION,
  },
];

/** Explains what each capture protocol is for. */
export function ProtocolStepExtraContent() {
  const { t } = useTranslation();
  return PROTOCOLS.map(({ Icon, title, description }) => (
    <View key={title} style={styles.row}>
      <View style={styles.icon}>
        <Icon color={Color.BLACK_800} />
      </View>
      <View style={styles.texts}>
        <BodyInvertText color={Color.BLACK_900}>{t(title)}</BodyInvertText>
        <BodySmallText color={Color.BLACK_700}>{t(description)}</BodySmallText>
      </View>
    </View>
  ));
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginTop: Spacing.SMALL },
  icon: { width: 32, alignItems: 'center', paddingTop: Spacing.MINIMAL },
  texts: { flex: 1 },
});
