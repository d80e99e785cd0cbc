import { useEffect, useRef } from 'react';
import { useNetworkManager } from '@/image_recognition/hooks/useNetworkManager';
import { usePhotoValidationToast } from '@/image_recognition/validation/usePhotoValidationToast';

/** Says when the connection goes and when it is back; answers whether it is there. */
export function useConnectionToasts(isWanted: boolean): boolean {
  const { isOnline, isInternetReachable, isInternetNull } = useNetworkManager();
  const { openOfflineToast, openReconnectedToast } = usePhotoValidationToast();
  // Not simply the opposite of online, which takes a second to be sure of.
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
