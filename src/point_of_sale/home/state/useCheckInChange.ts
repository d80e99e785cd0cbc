import { NativeEventType } from '@/services/host/NativeEventType';
import { useNativeFocusEffect } from '@/services/useNativeFocusEffect';
import { useEvent } from '@/ui/hooks/useEvent';

/** Runs the callback when the host reports a new check-in or the user returns from the host. */
export function useCheckInChange(callback: () => void): void {
  useEvent(NativeEventType.CHECK_IN_EVENT, callback);
  useNativeFocusEffect(callback);
}
