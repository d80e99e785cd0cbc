import { useEffect, useState } from 'react';
import { LoadingCameraResult } from '@/image_recognition/camera/controls/pages/LoadingCameraResult';

const PATIENCE_MS = 500;

/** A camera that opens at once, or that is being closed, needs no excuse. */
export function LateLoadingResult() {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);
  return isLate && <LoadingCameraResult />;
}
