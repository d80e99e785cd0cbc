import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { CameraPage } from '@/image_recognition/camera/controls/pages/CameraPage';
import { InfoResult } from '@/ui/components/results/Result';

/** Replaces the camera on simulators, which have none. */
export function CameraRollResult() {
  const { t } = useTranslation();
  return (
    <CameraPage>
      <InfoResult
        fullpage
        title={t(Resources.RI_CAMERA_ROLL)}
        description={t(Resources.RI_CAMERA_ROLL_MESSAGE)}
      />
    </CameraPage>
  );
}
