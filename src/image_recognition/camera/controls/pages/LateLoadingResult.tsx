import { useEffect, useState } from 'react';
import { LoadingCameraResult } from '@/image_recognition/camera/controls/pages/LoadingCameraResult';

const PATIENCE_MS = 500;

/**
 * Shows the loading page only after a moment, because it would flicker when a camera opens quickly
 * or closes.
 */
export function LateLoadingResult() {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);
  return isLate && <LoadingCameraResult />;
}
