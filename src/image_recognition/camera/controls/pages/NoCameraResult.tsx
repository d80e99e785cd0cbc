import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { CameraPage } from '@/image_recognition/camera/controls/pages/CameraPage';
import { ErrorResult } from '@/ui/components/results/Result';

interface NoCameraResultProps {
  /** Closes the camera, as its own close button does. */
  onClose: () => void;
}

export function NoCameraResult({ onClose }: NoCameraResultProps) {
  const { t } = useTranslation();
  return (
    <CameraPage onClose={onClose}>
      <ErrorResult
        fullpage
        title={t(Resources.RI_CAMERA_NOT_FOUND)}
        description={t(Resources.RI_CAMERA_PERMISSION_DENIED_MESSAGE)}
      />
    </CameraPage>
  );
}
