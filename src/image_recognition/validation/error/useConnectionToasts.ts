import { useEffect, useRef } from 'react';
import { useNetworkManager } from '@/image_recognition/hooks/useNetworkManager';
import { usePhotoValidationToast } from '@/image_recognition/validation/usePhotoValidationToast';

/** Shows toasts when the connection is lost or back, and answers whether the phone is online. */
export function useConnectionToasts(isWanted: boolean): boolean {
  const { isOnline, isInternetReachable, isInternetNull } = useNetworkManager();
  const { openOfflineToast, openReconnectedToast } = usePhotoValidationToast();
  // Not `!isOnline`: after a reconnection, `isOnline` waits a second to be sure.
  const isOffline = !isInternetReachable && !isInternetNull;
  const wasOffline = useRef(false);

  useEffect(() => {
    if (!isWanted) return;
    if (isOffline) {
      wasOffline.current = true;
      openOfflineToast();
    } else if (isOnline && wasOffline.current) {
      wasOffline.current = false;
      openReconnectedToast();
    }
  }, [isOffline, isOnline, isWanted, openOfflineToast, openReconnectedToast]);

  return isOnline;
}
