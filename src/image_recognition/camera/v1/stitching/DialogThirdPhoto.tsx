import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { QuestionDialog } from '@/image_recognition/camera/v1/controls/QuestionDialog';
import type { ScreenOrientation } from '@/image_recognition/state/enums/camera';
import { PhotoMode } from '@/image_recognition/state/enums/modules';
import {
  isVisibleDiscardPhotoDialog,
  isVisibleThirdPhotoDialog,
} from '@/image_recognition/state/signals/sessionSignals';
import { useSignal } from '@/services/useSignal';

interface DialogThirdPhotoProps {
  orientation: ScreenOrientation;
  /** Called for the answer "No". */
  onClose: () => void;
  /** Called for the answer "Yes". */
  onConfirm: () => void;
  onBack: () => void;
}

/**
 * Asks after the second photo of a stitched module for a third one, but not while the promoter is
 * asked about discarding the photos.
 */
export function DialogThirdPhoto({
  orientation,
  onClose,
  onConfirm,
  onBack,
}: DialogThirdPhotoProps) {
  const { t } = useTranslation();
  const isAsked = useSignal(isVisibleThirdPhotoDialog);
  const isDiscardAsked = useSignal(isVisibleDiscardPhotoDialog);
  if (!isAsked || isDiscardAsked) return null;
  return (
    <QuestionDialog
      photoMode={PhotoMode.INSUFFICIENT}
      message={t(Resources.RI_DIALOG_THIRD_PHOTO_MESSAGE)}
      orientation={orientation}
      yes={{ onPress: onConfirm }}
      no={{ onPress: onClose }}
      onBack={onBack}
    />
  );
}
