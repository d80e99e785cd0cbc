import { LateLoadingResult } from '@/image_recognition/camera/controls/pages/LateLoadingResult';
import { useCameraDevice } from '@/image_recognition/camera/device/useCameraDevice';
import { LiveCamera } from '@/image_recognition/camera/v2/view/LiveCamera';
import type { CameraRef } from '@/image_recognition/state/records/CameraState';

/** The camera area of the second-generation screen. */
export function CameraV2({ cameraRef }: { cameraRef: CameraRef }) {
  const { device, format } = useCameraDevice();
  if (!device || !format) return <LateLoadingResult />;
  return <LiveCamera cameraRef={cameraRef} device={device} photoSize={format} />;
}
