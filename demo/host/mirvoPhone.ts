import { cameraPhotoModules } from '@/image_recognition/state/signals/sessionSignals';
import { changeBrowserPhone, type BrowserPhone } from '@/platform/browserPhone';
import { browserCameras } from '@/platform/camera/browserCameras';
import { files } from '@/platform/files/files';
import { readOrientation } from '@/platform/pictures/exif';
import { navigationRef } from '@/services/navigation/navigationRef';
import { photographShelf } from './photographShelf';

/** `window.mirvoPhone` controls the phone from the browser's console and from browser tests. */
export const mirvoPhone = {
  /** `hold({ turn: 90, tilt: 0 })` holds the phone in landscape, with its top to the left. */
  hold: (held: BrowserPhone['held']) => changeBrowserPhone({ held }),
  /** Example: `change({ cameras: mirvoPhone.cameras.wide, cameraPermission: 'denied' })`. */
  change: changeBrowserPhone,
  cameras: browserCameras,
  files,
  /** The photographed modules of the open survey item. */
  getModules: () => cameraPhotoModules.get(),
  /** The open feature's screens, the lowest first. */
  getRoutes: () =>
    navigationRef.current?.getRootState()?.routes[0].state?.routes.map(({ name }) => name),
  /** `photographShelf(1)` gives a photo of the drawn shelf. Each number shows other products. */
  photographShelf,
  /** Reads a photo's EXIF orientation; undefined when the photo has none. */
  readOrientation,
};
