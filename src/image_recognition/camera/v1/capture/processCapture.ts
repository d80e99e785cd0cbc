import { cachePhoto } from '@/image_recognition/camera/capture/cachePhoto';
import { createPhotoModule } from '@/image_recognition/camera/capture/createPhotoModule';
import { logTakenPhoto } from '@/image_recognition/camera/capture/logTakenPhoto';
import { trackCameraTakePhoto } from '@/image_recognition/camera/capture/trackCameraTakePhoto';
import { turnPhoto } from '@/image_recognition/camera/capture/turnPhoto';
import {
  defaultThumbnailQuality,
  getValidImageQuality,
} from '@/image_recognition/camera/device/cameraConstants';
import { getLandscapeSide } from '@/image_recognition/camera/v1/capture/getLandscapeSide';
import { adjustRotationByOrientation } from '@/image_recognition/files/adjustRotationByOrientation';
import { removeFile } from '@/image_recognition/files/fileOperations';
import { savePhotoThumbnail } from '@/image_recognition/files/PhotoPathUtils';
import { bytesToMB, formatBytesToMB } from '@/image_recognition/files/storageSizes';
import { RI_ORIENTATION_LABEL } from '@/image_recognition/state/analytics/RI_ORIENTATION_LABEL';
import type { ScreenOrientation, ZoomFactor } from '@/image_recognition/state/enums/camera';
import { PhotoMode } from '@/image_recognition/state/enums/modules';
import { generateV4Uuid } from '@/image_recognition/state/ids/generateV4Uuid';
import type { CapturedModule } from '@/image_recognition/state/records/CapturedModule';
import type { TakenPhoto } from '@/platform/camera/CameraSource';

interface Capture {
  photo: TakenPhoto;
  /** How the phone was held for the photo. */
  capturedOrientation: ScreenOrientation;
  protocol: PhotoMode;
  /** The lens that took the photo. */
  zoomFactor: ZoomFactor;
  /** When the shutter was pressed, in milliseconds since the epoch. */
  startTime: number;
}

/**
 * Makes an upright copy of the camera's photo and its thumbnail; answers a module with this photo.
 */
export async function processCapture({
  photo,
  capturedOrientation,
  protocol,
  zoomFactor,
  startTime,
}: Capture): Promise<CapturedModule> {
  const imageQuality = getValidImageQuality();
  const { path, width, height } = photo;
  const size = { width, height };

  const isFreezer = protocol === PhotoMode.HORIZONTAL;
  const rotate = await adjustRotationByOrientation(photo, capturedOrientation, isFreezer);
  const turned = await turnPhoto({ path, rotate, target: size, imageQuality });
  const uri = await cachePhoto(turned.uri, generateV4Uuid());
  await savePhotoThumbnail({ uri, ...size, quality: defaultThumbnailQuality });
  await removeFile(path);

  const taken = { uri, landscape: getLandscapeSide(capturedOrientation), ...size };
  logTakenPhoto(taken, {
    exifRotation: rotate,
    sizeMB: bytesToMB(turned.size),
    quality: imageQuality,
    protocol,
    zoomFactor,
  });
  trackCameraTakePhoto({
    zoomFactor,
    fileSize: formatBytesToMB(turned.size),
    captureDuration: Date.now() - startTime,
    orientation: RI_ORIENTATION_LABEL[protocol],
  });
  const metadata = { cameraLensType: zoomFactor };
  return createPhotoModule({ id: generateV4Uuid(), protocol, photo: taken, metadata });
}
