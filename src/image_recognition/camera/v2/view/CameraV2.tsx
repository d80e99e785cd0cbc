import { useEffect, useState } from 'react';
import { LoadingCameraResult } from '@/image_recognition/camera/controls/pages/LoadingCameraResult';
import { useCameraDevice } from '@/image_recognition/camera/device/useCameraDevice';
import { LiveCamera } from '@/image_recognition/camera/v2/view/LiveCamera';
import type { CameraRef } from '@/image_recognition/state/records/CameraState';

const PATIENCE_MS = 500;

/** The camera area of the second-generation screen. */
export function CameraV2({ cameraRef }: { cameraRef: CameraRef }) {
  const { device, format } = useCameraDevice();
  if (!device || !format) return <LateLoadingResult />;
  return <LiveCamera cameraRef={cameraRef} device={device} photoSize={format} />;
}

/** A camera that opens at once, or that is being closed, needs no excuse. */
function LateLoadingResult() {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);
  return isLate && <LoadingCameraResult />;
}
