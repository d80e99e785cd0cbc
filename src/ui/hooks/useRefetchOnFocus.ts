import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useLatest } from '@/ui/hooks/useLatest';

/** Refetches when the user comes back to the screen, but not when the screen first opens. */
export function useRefetchOnFocus(refetch: () => void): void {
  const latestRefetch = useLatest(refetch);
  const wasFocused = useRef(false);

  useFocusEffect(
    useCallback(() => {
      if (wasFocused.current) latestRefetch.current();
      wasFocused.current = true;
    }, [latestRefetch]),
  );
}
