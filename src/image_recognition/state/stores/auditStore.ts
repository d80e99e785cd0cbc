import { audit } from '@/image_recognition/state/audit/audit';
import { LoggerModules, type LoggerModule } from '@/image_recognition/state/audit/LoggerModules';

/** The one line that a store's action writes. */
export const auditStore = (
  storeName: string,
  message: string,
  modules: LoggerModule = LoggerModules.IR_ZUSTAND,
): void => audit({ modules, message: `[ZUSTAND - ${storeName}] - ${message}` });
