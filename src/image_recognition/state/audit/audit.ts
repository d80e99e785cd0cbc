import type { LoggerModule } from '@/image_recognition/state/audit/LoggerModules';
import { writeHostLog } from '@/image_recognition/state/audit/writeHostLog';
import type { SessionContext } from '@/image_recognition/state/enums/session';
import { getTracePrefix } from '@/image_recognition/state/audit/getTracePrefix';

interface AuditRequest {
  /** The parts of image recognition that the line is about. */
  modules: LoggerModule | LoggerModule[];
  message: string;
  isInfo?: boolean;
  isError?: boolean;
  /** The context whose trace id the line gets; by default the one that runs now. */
  traceContext?: SessionContext;
}

/** Writes a line into the host's audit log. Put records into the message with `stringifyForLog`. */
export function audit({ modules, message, isInfo, isError, traceContext }: AuditRequest): void {
  const tags = [modules].flat().map((module) => `[${module}]`);
  const marks = `${isInfo ? ' - [INFO]' : ''}${isError ? ' - [ERROR]' : ''}`;
  const line = `${getTracePrefix(traceContext)}${tags.join(' ')}${marks} - ${message}`;
  writeHostLog('audit', line);
}
