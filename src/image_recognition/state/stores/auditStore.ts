import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules, type LoggerModule } from '@/image_recognition/state/audit/LoggerModules';

/** Writes the audit line of a store's action. */
export const auditStore = (
  storeName: string,
  message: string,
  modules: LoggerModule = LoggerModules.IR_ZUSTAND,
): void => auditLog(modules)(`[ZUSTAND - ${storeName}] - ${message}`);
