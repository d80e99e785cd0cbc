import { getLensType } from '@/image_recognition/camera/capture/cameraLabels';
import { MixPanelEvents } from '@/image_recognition/state/analytics/MixPanelEvents';
import { trackIREvent } from '@/image_recognition/state/analytics/trackIREvent';
import type { PhotoQualityBalance, ZoomFactor } from '@/image_recognition/state/enums/camera';

interface PhotoEvent {
  zoomFactor?: ZoomFactor;
  /** The size with its unit, such as "1.50 MB". */
  fileSize?: string;
  /** The time in milliseconds from the press to the finished photo. */
  captureDuration?: number;
  orientation?: string;
  isHighResolutionEnabled?: boolean;
  photoQualityBalance?: PhotoQualityBalance;
  imageQuality?: number;
  protocol?: string;
}

export const trackCameraTakePhoto = (photo: PhotoEvent): void =>
  trackIREvent({
    eventName: MixPanelEvents.TAKE_PHOTO,
    properties: {
      RI_Protocol: photo.protocol,
      RI_Orientation: photo.orientation,
      RI_ImageQuality: photo.imageQuality,
      RI_CameraLensType: photo.zoomFactor && getLensType(photo.zoomFactor),
      RI_CameraFileSize: photo.fileSize,
      RI_CameraCaptureDuration: photo.captureDuration,
      RI_PhotoQualityBalance: photo.photoQualityBalance,
      RI_IsHighResolutionEnabled: photo.isHighResolutionEnabled,
    },
  });
