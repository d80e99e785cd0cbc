import { useEffect } from 'react';
import { AppState } from 'react-native';
import {
  clearAppStatePersistence,
  syncAppStateAndAudit,
} from '@/image_recognition/state/foreground/appState';

/** Keeps the record of the app's state for as long as the image-recognition screens are open. */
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
