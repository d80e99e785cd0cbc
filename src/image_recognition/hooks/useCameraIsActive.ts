import { useIsFocused } from '@react-navigation/native';
import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

function subscribe(listener: () => void): () => void {
  const subscription = AppState.addEventListener('change', listener);
  return () => subscription.remove();
}

/** Whether the camera may run: only while its screen has the focus and the app is in front. */
export function useCameraIsActive(): boolean {
  const isFocused = useIsFocused();
  const appState = useSyncExternalStore(subscribe, () => AppState.currentState);
  return isFocused && appState === 'active';
}
