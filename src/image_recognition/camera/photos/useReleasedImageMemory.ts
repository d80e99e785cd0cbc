import { Image } from 'expo-image';
import { useEffect } from 'react';
import { AppState } from 'react-native';

/** Gives up the decoded pictures when the phone runs short of memory; their files stay. */
export function useReleasedImageMemory(): void {
  useEffect(() => {
    const subscription = AppState.addEventListener('memoryWarning', () => {
      void Image.clearMemoryCache();
    });
    // Browsers give no such warning, and no subscription either.
    return () => subscription?.remove();
  }, []);
}
