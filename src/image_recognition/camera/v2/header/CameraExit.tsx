import type { ReactNode } from 'react';
import { CloseCameraType } from '@/image_recognition/camera/v2/header/CloseCameraType';
import { useCameraHeader } from '@/image_recognition/camera/v2/header/useCameraHeader';
import { CameraModal } from '@/image_recognition/camera/v2/modals/CameraModal';
import { CameraModalType } from '@/image_recognition/camera/v2/modals/CameraModalType';
import { useBackToNativeBackHandler } from '@/ui/hooks/useBackToNativeBackHandler';

interface CameraExitProps {
  children: (header: ReturnType<typeof useCameraHeader>) => ReactNode;
}

/**
 * Lets its children and Android's back button close the camera, and asks before stitched photos are
 * discarded.
 */
export function CameraExit({ children }: CameraExitProps) {
  const header = useCameraHeader();
  const { isVisible, onConfirm, onCancel } = header.discardPhotoModalConfig;
  useBackToNativeBackHandler({
    blockBackNavigation: true,
    callback: () => void header.onClose(CloseCameraType.BACK),
  });

  return (
    <>
      {children(header)}
      {isVisible && (
        <CameraModal
          type={CameraModalType.DISCARD_PHOTO}
          onConfirm={onConfirm}
          onCancel={onCancel}
        />
      )}
    </>
  );
}
