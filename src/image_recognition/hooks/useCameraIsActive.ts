import { useIsFocused } from '@react-navigation/native';
import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

function subscribe(listener: () => void): () => void {
  const subscription = AppState.addEventListener('change', listener);
  return () => subscription.remove();
}

/** The camera may run: its screen has the focus and the app is in front. */
export function useCameraIsActive(): boolean {
  const isFocused = useIsFocused();
  const appState = useSyncExternalStore(subscribe, () => AppState.currentState);
  return isFocused && appState === 'active';
}
