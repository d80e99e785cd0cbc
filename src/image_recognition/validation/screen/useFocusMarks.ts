import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import Toast from 'react-native-toast-message';
import { isBannerViewVisible } from '@/image_recognition/state/signals/sessionSignals';
import { setSignalAsync } from '@/image_recognition/state/signals/setSignalAsync';

/** Shows the connection's banner and toasts only while this screen is open. */
export function useFocusMarks(): void {
  useFocusEffect(
    useCallback(() => {
      setSignalAsync(isBannerViewVisible, true);
      return () => {
        setSignalAsync(isBannerViewVisible, false);
        Toast.hide();
      };
    }, []),
  );
}
