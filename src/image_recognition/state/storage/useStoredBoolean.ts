import { useCallback, useSyncExternalStore } from 'react';
import { keyValueStorage } from '@/image_recognition/state/storage/keyValueStorage';

/** The boolean stored under the key; its changes draw the component again. */
export const useStoredBoolean = (key: string): boolean | undefined =>
  useSyncExternalStore(
    useCallback(
      (onChange) => {
        const listener = keyValueStorage.addOnValueChangedListener(
          (changed) => changed === key && onChange(),
        );
        return () => listener.remove();
      },
      [key],
    ),
    () => keyValueStorage.getBoolean(key),
  );
