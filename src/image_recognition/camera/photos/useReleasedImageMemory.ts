import { Image } from 'expo-image';
import { useEffect } from 'react';
import { AppState } from 'react-native';

/** Frees the memory of decoded pictures when the phone runs short of it; the files stay. */
export function useReleasedImageMemory(): void {
  useEffect(() => {
    const subscription = AppState.addEventListener('memoryWarning', () => {
      void Image.clearMemoryCache();
    });
    // Browsers don't have this warning, and `addEventListener` answers undefined there.
    return () => subscription?.remove();
  }, []);
}
