import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';

export const auditValidation = auditLog(LoggerModules.IR_PHOTO_VALIDATION);
