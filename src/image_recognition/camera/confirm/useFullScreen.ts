import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { removeCurrentPhoto } from '@/image_recognition/camera/confirm/removeCurrentPhoto';
import { onNextTick } from '@/image_recognition/state/signals/onNextTick';
import { userHasConfirmedTakenPhoto } from '@/image_recognition/state/signals/sessionSignals';
import { useLatest } from '@/ui/hooks/useLatest';

/**
 * The navigation actions of a promoter who goes back; a confirmed photo closes the preview by
 * others.
 */
const STEPS_BACK = ['GO_BACK', 'POP'];

/**
 * Shows the photo without question and buttons. A step back first ends the full screen; the next
 * one leaves and discards an unconfirmed photo. While the photo is being saved, steps back do
 * nothing.
 */
export function useFullScreen() {
  const navigation = useNavigation();
  const [isFullScreen, setIsFullScreen] = useState(false);
  const latestIsFullScreen = useLatest(isFullScreen);

  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        if (STEPS_BACK.includes(event.data.action.type)) {
          // A confirmed photo is being saved, and leads on by itself.
          if (latestIsFullScreen.current || userHasConfirmedTakenPhoto.get()) {
            event.preventDefault();
            setIsFullScreen(false);
            return;
          }
          removeCurrentPhoto();
        }
        void onNextTick(() => userHasConfirmedTakenPhoto.set(false));
      }),
    [latestIsFullScreen, navigation],
  );

  return {
    isFullScreen,
    onChange: useCallback(() => setIsFullScreen((isFull) => !isFull), []),
  };
}
