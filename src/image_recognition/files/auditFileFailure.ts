import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';
import type { SessionContext } from '@/image_recognition/state/enums/session';

/** Logs a failed file operation whose caller carries on. */
export const auditFileFailure = (
  what: string,
  error: unknown,
  traceContext?: SessionContext,
): void =>
  auditLog(LoggerModules.IR_FILE_UTILS, traceContext).error(`${what} - ${stringifyForLog(error)}`);
