import { getPhotoURI } from '@/image_recognition/files/photoPaths';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { ScreenOrientation } from '@/image_recognition/state/enums/camera';
import { useDeviceStore } from '@/image_recognition/state/stores/useDeviceStore';
import type { TakenPhoto } from '@/platform/camera/CameraSource';
import { files } from '@/platform/files/files';
import { isIOS } from '@/platform/os';
import { EXIF_DEGREES, readOrientation } from '@/platform/pictures/exif';

const CAMERA_DEGREES: Record<TakenPhoto['orientation'], number> = {
  portrait: 0,
  'portrait-upside-down': 180,
  'landscape-left': 90,
  'landscape-right': -90,
};

const IOS_DEGREES: Partial<Record<ScreenOrientation, number>> = {
  [ScreenOrientation.PORTRAIT_UPSIDEDOWN]: 180,
  [ScreenOrientation.LANDSCAPE_LEFT]: -90,
  [ScreenOrientation.LANDSCAPE_RIGHT]: 90,
};

/** The rotation of photos without a usable EXIF orientation. */
const ANDROID_DEGREES: Partial<Record<ScreenOrientation, number>> = {
  [ScreenOrientation.LANDSCAPE_LEFT]: 90,
  [ScreenOrientation.LANDSCAPE_RIGHT]: -90,
};

/** The degrees, clockwise, by which a photo must be turned to stand upright. */
export async function adjustRotationByOrientation(
  photo: Pick<TakenPhoto, 'path' | 'width' | 'height' | 'orientation'>,
  screen: ScreenOrientation = ScreenOrientation.UNKNOWN,
  isFreezer = false,
): Promise<number> {
  if (useDeviceStore.getState().isVirtualDevice) return CAMERA_DEGREES[photo.orientation] ?? 0;
  if (isIOS()) return isFreezer ? -90 : (IOS_DEGREES[screen] ?? 0);

  const fallback = photo.orientation === 'portrait' ? (ANDROID_DEGREES[screen] ?? 0) : 0;
  try {
    const tag = readOrientation(await files.read(getPhotoURI(photo.path)));
    if (isFreezer) return photo.height > photo.width ? -90 : 0;
    return EXIF_DEGREES[tag ?? 0] ?? fallback;
  } catch (error) {
    auditLog(LoggerModules.IR_CAMERA).error(`Error reading photo EXIF tags: ${error}`);
    return fallback;
  }
}
