import { audit } from '@/image_recognition/state/audit/audit';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import type { SessionContext } from '@/image_recognition/state/enums/session';

export const auditRepositoryError = (message: string, traceContext?: SessionContext): void =>
  audit({ modules: LoggerModules.IR_REPOSITORY, message, isError: true, traceContext });
