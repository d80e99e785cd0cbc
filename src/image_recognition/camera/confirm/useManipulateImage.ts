import { useEffect, useState } from 'react';
import {
  handleFreezerPhotos,
  handleInsufficientDistancePhotos,
  handleSufficientDistancePhoto,
} from '@/image_recognition/camera/confirm/previewPhotos';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';
import { PhotoMode } from '@/image_recognition/state/enums/modules';
import type { CapturedModule } from '@/image_recognition/state/records/CapturedModule';

interface PreviewedModule {
  mode: PhotoMode;
  currentModule: CapturedModule | null;
  cameraPreview: CapturedModule | null;
  /** How many milliseconds pass until the photos appear. */
  delay?: number;
}

/** The addresses of the photos to confirm. The last ones stay visible while the preview closes. */
export function useManipulateImage({
  mode,
  currentModule,
  cameraPreview,
  delay = 0,
}: PreviewedModule) {
  const [images, setImages] = useState<string[]>([]);
  const [isProcessed, setIsProcessed] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => {
      if (cameraPreview) {
        try {
          setImages(getPhotos(mode, currentModule, cameraPreview));
        } catch (error) {
          auditLog(LoggerModules.IR_CAMERA).error(
            `useManipulateImage() > Error processing photos: ${stringifyForLog(error)}`,
          );
        }
      }
      setIsProcessed(true);
    }, delay);
    return () => clearTimeout(timer);
  }, [cameraPreview, currentModule, delay, mode]);

  return { images, isProcessed };
}

function getPhotos(
  mode: PhotoMode,
  currentModule: CapturedModule | null,
  cameraPreview: CapturedModule,
): string[] {
  if (mode === PhotoMode.INSUFFICIENT) {
    return handleInsufficientDistancePhotos(currentModule, cameraPreview);
  }
  return mode === PhotoMode.HORIZONTAL ? handleFreezerPhotos() : handleSufficientDistancePhoto();
}
