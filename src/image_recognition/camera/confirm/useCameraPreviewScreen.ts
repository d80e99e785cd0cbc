import { useEffect, useState } from 'react';
import { useCameraPreviewParams } from '@/image_recognition/camera/confirm/useCameraPreviewParams';
import { useFullScreen } from '@/image_recognition/camera/confirm/useFullScreen';
import { useManipulateImage } from '@/image_recognition/camera/confirm/useManipulateImage';
import { usePhotoSubmit } from '@/image_recognition/camera/confirm/usePhotoSubmit';
import { MixPanelEvents } from '@/image_recognition/state/analytics/MixPanelEvents';
import { useIRAnalytics } from '@/image_recognition/state/analytics/useIRAnalytics';
import { currentModule } from '@/image_recognition/state/signals/sessionSignals';
import { useCameraPreviewStore } from '@/image_recognition/state/stores/useCameraPreviewStore';
import { lockInterface } from '@/platform/motion/lockInterface';
import { useSignal } from '@/services/useSignal';

export function useCameraPreviewScreen() {
  const { trackEvent } = useIRAnalytics();
  const { mode } = useCameraPreviewParams();
  const [hasSavingFailed, setHasSavingFailed] = useState(false);
  const submit = usePhotoSubmit();
  const { isFullScreen, onChange } = useFullScreen();
  const { images, isProcessed } = useManipulateImage({
    mode,
    currentModule: useSignal(currentModule),
    cameraPreview: useCameraPreviewStore.use.cameraPreview(),
  });

  useEffect(() => trackEvent(MixPanelEvents.CAMERA_PREVIEW_OPEN), [trackEvent]);
  useEffect(() => {
    // The route itself also asks for portrait, so the screen works where this lock fails.
    lockInterface('PORTRAIT').catch(() => {});
  }, []);

  return {
    images,
    isProcessed,
    isFullScreen,
    toggleFullScreen: onChange,
    hasSavingFailed,
    /** Saves the photo; answers whether that worked. */
    async confirm(): Promise<boolean> {
      setHasSavingFailed(false);
      try {
        await submit();
        return true;
      } catch {
        setHasSavingFailed(true);
        return false;
      }
    },
  };
}
