import { useEffect } from 'react';
import { AppState } from 'react-native';

/** Runs the callback each time the user returns from a host screen or from another app. */
export function useNativeFocusEffect(callback: () => void): void {
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') callback();
    });
    return () => subscription.remove();
  }, [callback]);
}
