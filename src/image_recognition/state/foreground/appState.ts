import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { keyValueStorage } from '@/image_recognition/state/storage/keyValueStorage';
import { MMKVKeys } from '@/image_recognition/state/storage/MMKVKeys';

const WORDS: Partial<Record<string, string>> = {
  active: 'foreground',
  background: 'background',
  inactive: 'background',
};

/** Notes the app's state while the image-recognition screens are open. */
export function syncAppStateAndAudit(appState: string): void {
  keyValueStorage.set(MMKVKeys.IR_LAST_KNOWN_APP_STATE, appState);
  keyValueStorage.set(MMKVKeys.IR_MODULE_RUNNING, appState === 'active');
  auditLog(LoggerModules.IR_APP_STATE).info(`Changed to ${WORDS[appState] ?? appState}`);
}

/** Notes that the image-recognition screens have closed. */
export function clearAppStatePersistence(appState: string): void {
  keyValueStorage.set(MMKVKeys.IR_LAST_KNOWN_APP_STATE, appState);
  forgetRunningModule();
}

/** Needed when the app starts: after a crash, the closed screens still count as open. */
export const forgetRunningModule = (): void =>
  keyValueStorage.set(MMKVKeys.IR_MODULE_RUNNING, false);
