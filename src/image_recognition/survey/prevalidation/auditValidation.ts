import { audit } from '@/image_recognition/state/audit/audit';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';

export const auditValidation = (
  message: string,
  flags: { isInfo?: boolean; isError?: boolean } = {},
): void => audit({ modules: LoggerModules.IR_PHOTO_VALIDATION, message, ...flags });
