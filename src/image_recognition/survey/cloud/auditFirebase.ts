import { audit } from '@/image_recognition/state/audit/audit';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';

export const auditFirebase = (message: string, isError?: boolean): void =>
  audit({ modules: LoggerModules.IR_FIREBASE, message, isError });
