import { cameraPhotoModules } from '@/image_recognition/state/signals/sessionSignals';
import { changeBrowserPhone, type BrowserPhone } from '@/platform/browserPhone';
import { browserCameras } from '@/platform/camera/browserCameras';
import { files } from '@/platform/files/files';
import { readOrientation } from '@/platform/pictures/exif';
import { navigationRef } from '@/services/navigation/navigationRef';
import { photographShelf } from './photographShelf';

/** `window.mirvoPhone`: the phone in the hand and its files, for the console and the roads. */
export const mirvoPhone = {
  /** `hold({ turn: 90, tilt: 0 })`: in landscape, with the top to the left. */
  hold: (held: BrowserPhone['held']) => changeBrowserPhone({ held }),
  /** `change({ cameras: mirvoPhone.cameras.wide, cameraPermission: 'denied' })` */
  change: changeBrowserPhone,
  cameras: browserCameras,
  files,
  /** What was photographed for the open survey item. */
  getModules: () => cameraPhotoModules.get(),
  /** The open feature's screens, the lowest first. */
  getRoutes: () =>
    navigationRef.current?.getRootState()?.routes[0].state?.routes.map(({ name }) => name),
  /** `photographShelf(1)`: a photo of the drawn shelf; another number shows other products. */
  photographShelf,
  /** The tag that says how the camera was held; undefined without one. */
  readOrientation,
};
