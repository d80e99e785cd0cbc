import { audit } from '@/image_recognition/state/audit/audit';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';
import type { SessionContext } from '@/image_recognition/state/enums/session';

/** The error line of a file operation that goes on without a result. */
export const auditFileFailure = (
  what: string,
  error: unknown,
  traceContext?: SessionContext,
): void =>
  audit({
    modules: LoggerModules.IR_FILE_UTILS,
    message: `${what} - ${stringifyForLog(error)}`,
    isError: true,
    traceContext,
  });
