import { useEffect } from 'react';
import { AppState } from 'react-native';
import {
  clearAppStatePersistence,
  syncAppStateAndAudit,
} from '@/image_recognition/state/foreground/appState';

/** Records whether the app is in front while the image-recognition screens are open. */
export function useAppState(): void {
  useEffect(() => {
    syncAppStateAndAudit(AppState.currentState);
    const subscription = AppState.addEventListener('change', syncAppStateAndAudit);
    return () => {
      subscription.remove();
      clearAppStatePersistence(AppState.currentState);
    };
  }, []);
}
