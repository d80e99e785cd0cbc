import { VisionCamera, type CameraDevice as PhoneCamera } from 'react-native-vision-camera';
import type { CameraDevice, CameraLens } from '@/platform/camera/CameraSource';
import { isAndroid } from '@/platform/os';

const LENSES: Partial<Record<PhoneCamera['type'], CameraLens>> = {
  'wide-angle': 'wide-angle-camera',
  'ultra-wide-angle': 'ultra-wide-angle-camera',
  telephoto: 'telephoto-camera',
};

interface KnownCamera {
  phoneCamera: PhoneCamera;
  device: CameraDevice;
}

/**
 * Keeps the system's cameras by id: each call makes new objects, and a new one restarts the view.
 */
const known = new Map<string, KnownCamera>();

/** Loads the phone's cameras and keeps the camera library's own objects for `getPhoneCamera`. */
export async function loadPhoneCameras(): Promise<CameraDevice[]> {
  const { cameraDevices } = await VisionCamera.createDeviceFactory();
  return cameraDevices.map((phoneCamera) => {
    const camera = known.get(phoneCamera.id) ?? { phoneCamera, device: describe(phoneCamera) };
    known.set(phoneCamera.id, camera);
    return camera.device;
  });
}

export function getPhoneCamera({ id }: CameraDevice): PhoneCamera {
  const camera = known.get(id);
  if (!camera) throw new Error(`The camera ${id} was never loaded`);
  return camera.phoneCamera;
}

function describe(camera: PhoneCamera): CameraDevice {
  const physicalDevices = getLenses(camera);
  const joinsUltraWide =
    camera.isVirtualDevice && physicalDevices.includes(LENSES['ultra-wide-angle']!);
  return {
    id: camera.id,
    position: camera.position === 'unspecified' ? 'external' : camera.position,
    physicalDevices,
    isMultiCam: camera.isVirtualDevice || physicalDevices.length > 1,
    minZoom: camera.minZoom,
    // On iOS, zoom 1 of a camera that joins several lenses is the widest lens, on Android the wide
    // one.
    neutralZoom: (!isAndroid() && joinsUltraWide && camera.zoomLensSwitchFactors[0]) || 1,
    maxZoom: camera.maxZoom,
    hasFlash: camera.hasFlash,
    hasTorch: camera.hasTorch,
    supportsFocus: camera.supportsFocusMetering,
    ...(camera.supportsExposureBias && {
      minExposure: camera.minExposureBias,
      maxExposure: camera.maxExposureBias,
    }),
    photoSizes: camera.getSupportedResolutions('photo'),
  };
}

function getLenses(camera: PhoneCamera): CameraLens[] {
  // Android doesn't say which lenses a camera joins, but only an ultra-wide one goes below 1.
  if (isAndroid() && camera.minZoom < 1) return ['ultra-wide-angle-camera', 'wide-angle-camera'];
  const parts = camera.physicalDevices.length > 0 ? camera.physicalDevices : [camera];
  const lenses = parts.flatMap(({ type }) => LENSES[type] ?? []);
  // Android doesn't name an ordinary camera's lens. Depth sensors have no name either, but no
  // video.
  const isOrdinary = lenses.length === 0 && isAndroid() && camera.mediaTypes.includes('video');
  return isOrdinary ? ['wide-angle-camera'] : lenses;
}
