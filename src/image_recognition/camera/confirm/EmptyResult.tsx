import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { Styles } from '@/image_recognition/camera/confirm/CameraPreviewScreen.styles';
import { CameraPreviewScreenTestIds } from '@/image_recognition/components/testIds';
import { PrimaryButton } from '@/ui/components/buttons/ButtonVariants';
import { VGap } from '@/ui/components/VGap';
import { InfoCircle } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';
import { useStyles } from '@/ui/theme/useStyles';
import { SubtitleSmallText } from '@/ui/typography/TypographyIndex';

/** Stands in for a photo that is missing. */
export function EmptyResult() {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  const navigation = useNavigation();
  return (
    <View style={styles.page}>
      <View style={styles.message}>
        <InfoCircle width={64} height={64} color={Color.RED_500} />
        <VGap large />
        <SubtitleSmallText align="center" color={Color.BLACK_900}>
          {t(Resources.RI_CAMERA_ERROR)}
        </SubtitleSmallText>
      </View>
      <PrimaryButton
        block
        size="large"
        testID={CameraPreviewScreenTestIds.emptyResultTryAgainButton}
        onPress={() => navigation.goBack()}
      >
        {t(Resources.TRY_AGAIN)}
      </PrimaryButton>
    </View>
  );
}
