import { useTranslation } from 'react-i18next';
import { ActivityIndicator } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { CameraPage } from '@/image_recognition/camera/controls/pages/CameraPage';
import { WaitingResult } from '@/ui/components/results/Result';
import { Color } from '@/ui/theme/Color';

export function LoadingCameraResult() {
  const { t } = useTranslation();
  return (
    <CameraPage>
      <WaitingResult
        fullpage
        title={t(Resources.WAIT)}
        description={t(Resources.RI_LOADING_CAMERA)}
        Icon={<ActivityIndicator size={48} color={Color.WHITE} />}
      />
    </CameraPage>
  );
}
