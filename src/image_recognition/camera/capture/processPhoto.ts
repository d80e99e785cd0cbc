import { RI_PROTOCOL_LABEL } from '@/image_recognition/camera/capture/cameraLabels';
import { cachePhoto } from '@/image_recognition/camera/capture/cachePhoto';
import { createPhotoModule } from '@/image_recognition/camera/capture/createPhotoModule';
import { getProcessingSettings } from '@/image_recognition/camera/capture/getProcessingSettings';
import { logTakenPhoto } from '@/image_recognition/camera/capture/logTakenPhoto';
import { trackCameraTakePhoto } from '@/image_recognition/camera/capture/trackCameraTakePhoto';
import { turnPhoto } from '@/image_recognition/camera/capture/turnPhoto';
import { defaultThumbnailQuality } from '@/image_recognition/camera/device/cameraConstants';
import { adjustRotationByOrientation } from '@/image_recognition/files/adjustRotationByOrientation';
import { removeFile } from '@/image_recognition/files/fileOperations';
import { savePhotoThumbnail } from '@/image_recognition/files/PhotoPathUtils';
import { bytesToMB, formatBytesToMB } from '@/image_recognition/files/storageSizes';
import { InstanaCustomEvents } from '@/image_recognition/state/analytics/InstanaCustomEvents';
import { reportIREvent } from '@/image_recognition/state/analytics/reportIREvent';
import { RI_ORIENTATION_LABEL } from '@/image_recognition/state/analytics/RI_ORIENTATION_LABEL';
import {
  Landscape,
  ScreenOrientation,
  type ZoomFactor,
} from '@/image_recognition/state/enums/camera';
import { PhotoMode } from '@/image_recognition/state/enums/modules';
import { measureTime } from '@/image_recognition/state/foreground/measureTime';
import { generateV4Uuid } from '@/image_recognition/state/ids/generateV4Uuid';
import type {
  CapturedModule,
  CapturedPhoto,
  CaptureMetrics,
} from '@/image_recognition/state/records/CapturedModule';
import { currentZoomMode } from '@/image_recognition/state/signals/cameraSignals';
import { useCameraStore } from '@/image_recognition/state/stores/useCameraStore';
import type { TakenPhoto } from '@/platform/camera/CameraSource';
import type { TransformedImage } from '@/platform/pictures/ImageTransform';
import { sleep } from '@/services/sleep';

interface Capture {
  photo: TakenPhoto;
  /** How the phone was held for the photo. */
  capturedOrientation: ScreenOrientation;
  protocol: PhotoMode;
  captureTimeMs?: number;
  /** The lens that took the photo. */
  zoomFactor?: ZoomFactor;
}

/** The thumbnail waits that long, because the phone is busy with opening the preview. */
const PREVIEW_SECONDS = 0.4;

const SIDES: Partial<Record<ScreenOrientation, Landscape>> = {
  [ScreenOrientation.LANDSCAPE_LEFT]: Landscape.LEFT,
  [ScreenOrientation.LANDSCAPE_RIGHT]: Landscape.RIGHT,
};

/**
 * Makes an upright copy of the camera's photo and its thumbnail; answers a module with this photo.
 */
export async function processPhoto(capture: Capture): Promise<CapturedModule> {
  const { photo, capturedOrientation, protocol, captureTimeMs = 0 } = capture;
  const zoomFactor = capture.zoomFactor ?? currentZoomMode.get().zoomFactor;
  const { width, height } = photo;

  const isFreezer = protocol === PhotoMode.HORIZONTAL;
  const rotate = await adjustRotationByOrientation(photo, capturedOrientation, isFreezer);
  const settings = getProcessingSettings(photo, capturedOrientation);
  const startTime = Date.now();
  const { result: processed, durationMs: processingTimeMs } = await measureTime(() =>
    turnPhoto({ path: photo.path, rotate, ...settings }),
  );
  reportProcessing(processed, settings, startTime, processingTimeMs);

  const id = generateV4Uuid();
  const uri = await cachePhoto(processed.uri, id);
  const taken: CapturedPhoto = { uri, landscape: SIDES[capturedOrientation], height, width };
  void savePhotoThumbnail(
    { uri, width, height, quality: defaultThumbnailQuality },
    sleep(PREVIEW_SECONDS),
  ).then(() => removeFile(photo.path));

  const captureMetrics: CaptureMetrics = {
    originalWidth: width,
    originalHeight: height,
    captureTimeMs,
    processedWidth: processed.width,
    processedHeight: processed.height,
    processedSizeMB: bytesToMB(processed.size),
    processingTimeMs,
    totalTimeMs: captureTimeMs + processingTimeMs,
  };
  logTakenPhoto(taken, {
    angleStatus: useCameraStore.getState().currentAngleStatus,
    exifRotation: rotate,
    sizeMB: captureMetrics.processedSizeMB,
    quality: settings.imageQuality,
    protocol,
    zoomFactor,
    captureMetrics,
  });
  trackCameraTakePhoto({
    zoomFactor,
    fileSize: formatBytesToMB(processed.size),
    captureDuration: captureMetrics.totalTimeMs,
    orientation: RI_ORIENTATION_LABEL[protocol],
    isHighResolutionEnabled: settings.isHighResolution,
    photoQualityBalance: settings.photoQualityBalance,
    imageQuality: settings.imageQuality,
    protocol: RI_PROTOCOL_LABEL[protocol],
  });

  const metadata = { cameraLensType: zoomFactor, captureMetrics };
  return createPhotoModule({ id, protocol, photo: taken, metadata });
}

function reportProcessing(
  { width, height, size }: TransformedImage,
  { isHighResolution, imageQuality }: ReturnType<typeof getProcessingSettings>,
  startTime: number,
  duration: number,
): void {
  reportIREvent({
    eventName: InstanaCustomEvents.RI_PROCESS_PHOTO,
    startTime,
    duration,
    meta: {
      RI_IsHighResolutionEnabled: String(isHighResolution),
      RI_ImageWidth: String(width),
      RI_ImageHeight: String(height),
      RI_ImageSizeInMb: String(bytesToMB(size)),
      RI_ImageQuality: String(imageQuality),
    },
  });
}
