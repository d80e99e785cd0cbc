import { FreezerDialogRotateDevice } from '@/image_recognition/camera/controls/notices/FreezerDialogRotateDevice';
import { BlockOrientationType } from '@/image_recognition/camera/v2/notices/BlockOrientationType';
import { InsufficientDistanceDialogRotateDevice } from '@/image_recognition/camera/v2/notices/InsufficientDistanceDialogRotateDevice';
import { useCameraBlockOrientation } from '@/image_recognition/camera/v2/notices/useCameraBlockOrientation';

const NOTICES = {
  [BlockOrientationType.FREEZER]: FreezerDialogRotateDevice,
  [BlockOrientationType.INSUFFICIENT]: InsufficientDistanceDialogRotateDevice,
};

/** Covers the picture while the phone isn't held as the protocol needs it. */
export function CameraBlockOrientation() {
  const { showBlockOrientation, type } = useCameraBlockOrientation();
  if (!showBlockOrientation || type === undefined) return null;
  const Notice = NOTICES[type];
  return <Notice />;
}
