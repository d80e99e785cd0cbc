import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import type { SessionContext } from '@/image_recognition/state/enums/session';

export const auditRepositoryError = (message: string, traceContext?: SessionContext): void =>
  auditLog(LoggerModules.IR_REPOSITORY, traceContext).error(message);
