import type { SharedValue } from 'react-native-reanimated';
import type { ZoomFactor } from '@/image_recognition/state/enums/camera';
import type { CameraRef } from '@/image_recognition/state/records/CameraState';
import type { CameraDevice } from '@/platform/camera/CameraSource';
import type { Size } from '@/platform/pictures/ImageTransform';

/**
 * The properties that the first-generation camera passes to the screen of each capture protocol.
 */
export interface CaptureScreenProps {
  cameraRef: CameraRef;
  device: CameraDevice;
  /** The size of the photos. */
  format: Size;
  zoomFactor: ZoomFactor;
  /** The zoom is kept outside of the protocol's screen, which is gone during a photo's preview. */
  zoom: SharedValue<number>;
  isFlashSupported: boolean;
  isFlashOn: boolean;
  onFlashCamera: () => void;
  onCloseCamera: () => void;
}
