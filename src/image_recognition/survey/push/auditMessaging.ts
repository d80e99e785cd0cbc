import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';

export const auditMessaging = auditLog(LoggerModules.IR_MESSAGING);
