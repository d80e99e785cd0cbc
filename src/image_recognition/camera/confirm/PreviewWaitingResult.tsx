import { useTranslation } from 'react-i18next';
import { ActivityIndicator, View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { Styles } from '@/image_recognition/camera/confirm/CameraPreviewScreen.styles';
import { WaitingResult } from '@/ui/components/results/Result';
import { Color } from '@/ui/theme/Color';
import { useStyles } from '@/ui/theme/useStyles';

export function PreviewWaitingResult() {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  return (
    <View style={styles.page}>
      <WaitingResult
        fullpage
        title={t(Resources.WAIT)}
        Icon={<ActivityIndicator size={48} color={Color.WHITE} />}
      />
    </View>
  );
}
