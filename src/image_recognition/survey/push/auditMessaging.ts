import { audit } from '@/image_recognition/state/audit/audit';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';

export const auditMessaging = (message: string, isError?: boolean): void =>
  audit({ modules: LoggerModules.IR_MESSAGING, message, isError });
