import type { ReactNode } from 'react';
import { CloseCameraType } from '@/image_recognition/camera/v2/header/CloseCameraType';
import { useCameraHeader } from '@/image_recognition/camera/v2/header/useCameraHeader';
import { CameraModal } from '@/image_recognition/camera/v2/modals/CameraModal';
import { CameraModalType } from '@/image_recognition/camera/v2/modals/CameraModalType';
import { useBackToNativeBackHandler } from '@/ui/hooks/useBackToNativeBackHandler';

interface CameraExitProps {
  children: (header: ReturnType<typeof useCameraHeader>) => ReactNode;
}

/** Lets its child and Android's back button leave, and asks before a stitched module is lost. */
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
