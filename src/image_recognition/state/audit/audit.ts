import type { LoggerModule } from '@/image_recognition/state/audit/LoggerModules';
import { writeHostLog } from '@/image_recognition/state/audit/writeHostLog';
import type { SessionContext } from '@/image_recognition/state/enums/session';
import { getTracePrefix } from '@/image_recognition/state/audit/getTracePrefix';

interface AuditRequest {
  /** Who speaks. */
  modules: LoggerModule | LoggerModule[];
  message: string;
  isInfo?: boolean;
  isError?: boolean;
  /** Whose trace id the line carries; the context that runs now when absent. */
  traceContext?: SessionContext;
}

/** Writes one line into the host's audit log. Records go into it through `stringifyForLog`. */
export function audit({ modules, message, isInfo, isError, traceContext }: AuditRequest): void {
  const tags = [modules].flat().map((module) => `[${module}]`);
  const marks = `${isInfo ? ' - [INFO]' : ''}${isError ? ' - [ERROR]' : ''}`;
  const line = `${getTracePrefix(traceContext)}${tags.join(' ')}${marks} - ${message}`;
  writeHostLog('audit', line);
}
