import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { PhotoCaption } from '@/image_recognition/camera/confirm/PhotoCaption';
import { Spacing } from '@/ui/theme/Spacing';

interface ConfirmPhotoDialogProps {
  fullscreen: boolean;
  /** The photo could not be stored. */
  hasFailed?: boolean;
}

export function ConfirmPhotoDialog({ fullscreen, hasFailed = false }: ConfirmPhotoDialogProps) {
  const { t } = useTranslation();
  if (fullscreen) return null;
  return (
    <PhotoCaption bottom={Spacing.HUGE}>
      {t(hasFailed ? Resources.RI_CAMERA_ERROR : Resources.RI_IS_FINAL_PHOTO_YOU_WANT_TO_UPLOAD)}
    </PhotoCaption>
  );
}
