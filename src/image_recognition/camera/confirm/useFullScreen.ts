import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { removeCurrentPhoto } from '@/image_recognition/camera/confirm/removeCurrentPhoto';
import { onNextTick } from '@/image_recognition/state/signals/onNextTick';
import { userHasConfirmedTakenPhoto } from '@/image_recognition/state/signals/sessionSignals';
import { useLatest } from '@/ui/hooks/useLatest';

/** What the promoter's way back sends; a confirmed photo leads on by other actions. */
const STEPS_BACK = ['GO_BACK', 'POP'];

/**
 * The photo without question and buttons. The way back ends that first; after it, leaving without an
 * answer discards the photo. While the photo is being saved there is no way back.
 */
export function useFullScreen(isSaving: boolean) {
  const navigation = useNavigation();
  const [isFullScreen, setIsFullScreen] = useState(false);
  const latest = useLatest({ isFullScreen, isSaving });

  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        if (STEPS_BACK.includes(event.data.action.type)) {
          if (latest.current.isFullScreen || latest.current.isSaving) {
            event.preventDefault();
            setIsFullScreen(false);
            return;
          }
          if (!userHasConfirmedTakenPhoto.get()) removeCurrentPhoto();
        }
        void onNextTick(() => userHasConfirmedTakenPhoto.set(false));
      }),
    [latest, navigation],
  );

  return {
    isFullScreen,
    onChange: useCallback(() => setIsFullScreen((isFull) => !isFull), []),
  };
}
