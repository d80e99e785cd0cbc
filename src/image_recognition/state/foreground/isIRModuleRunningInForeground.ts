import { keyValueStorage } from '@/image_recognition/state/storage/keyValueStorage';
import { MMKVKeys } from '@/image_recognition/state/storage/MMKVKeys';

/** Whether the image-recognition screens are open and the app is in front. */
export const isIRModuleRunningInForeground = (): boolean =>
  keyValueStorage.getBoolean(MMKVKeys.IR_MODULE_RUNNING) === true &&
  keyValueStorage.getString(MMKVKeys.IR_LAST_KNOWN_APP_STATE) === 'active';
