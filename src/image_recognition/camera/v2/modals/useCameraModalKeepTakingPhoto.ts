import { useIsFocused } from '@react-navigation/native';
import { useCameraProtocol } from '@/image_recognition/camera/protocols/useCameraProtocol';
import { useFreezerQuestion } from '@/image_recognition/camera/protocols/useFreezerQuestion';
import { useHasTakenPhoto } from '@/image_recognition/camera/protocols/useHasTakenPhoto';
import { PhotoMode } from '@/image_recognition/state/enums/modules';

/** Asks after each chest-freezer photo whether the next one belongs to the same freezer. */
export function useCameraModalKeepTakingPhoto() {
  const isFocused = useIsFocused();
  const { protocol } = useCameraProtocol();
  const { hasTakenPhoto, setHasTakenPhoto } = useHasTakenPhoto();
  const question = useFreezerQuestion();

  const answer = (act: () => void) => (): void => {
    act();
    setHasTakenPhoto(false);
  };

  return {
    isVisible:
      isFocused && protocol === PhotoMode.HORIZONTAL && (hasTakenPhoto || question.isVisible),
    handleKeepTakingPhoto: answer(question.continueFreezer),
    handleStopTakingPhoto: answer(question.finishFreezer),
  };
}
