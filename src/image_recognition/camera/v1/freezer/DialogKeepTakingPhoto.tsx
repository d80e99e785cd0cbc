import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { useFreezerQuestion } from '@/image_recognition/camera/protocols/useFreezerQuestion';
import { QuestionDialog } from '@/image_recognition/camera/v1/controls/QuestionDialog';
import { FreezerKeepTakingPhotoDialogTestIds } from '@/image_recognition/components/testIds';
import { ScreenOrientation } from '@/image_recognition/state/enums/camera';
import { PhotoMode } from '@/image_recognition/state/enums/modules';

/** Asks after each chest-freezer photo whether the next one belongs to the same freezer. */
export function DialogKeepTakingPhoto({ onBack }: { onBack: () => void }) {
  const { t } = useTranslation();
  const { isVisible, continueFreezer, finishFreezer } = useFreezerQuestion();
  if (!isVisible) return null;
  return (
    <QuestionDialog
      photoMode={PhotoMode.HORIZONTAL}
      message={t(Resources.RI_DIALOG_KEEP_PHOTOS_SAME_FREEZER)}
      // Over a freezer the phone is always held this way, whatever orientation it reports while
      // lying flat.
      orientation={ScreenOrientation.LANDSCAPE_LEFT}
      yes={{ onPress: continueFreezer, testID: FreezerKeepTakingPhotoDialogTestIds.yesButton }}
      no={{ onPress: finishFreezer, testID: FreezerKeepTakingPhotoDialogTestIds.noButton }}
      onBack={onBack}
    />
  );
}
