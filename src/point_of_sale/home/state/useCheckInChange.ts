import { NativeEventType } from '@/services/host/NativeEventType';
import { useNativeFocusEffect } from '@/services/useNativeFocusEffect';
import { useEvent } from '@/ui/hooks/useEvent';

/** Runs whenever the check-in may have changed: the host says so, or the user returns from it. */
export function useCheckInChange(callback: () => void): void {
  useEvent(NativeEventType.CHECK_IN_EVENT, callback);
  useNativeFocusEffect(callback);
}
