import { audit } from '@/image_recognition/state/audit/audit';
import type { LoggerModule } from '@/image_recognition/state/audit/LoggerModules';
import type { SessionContext } from '@/image_recognition/state/enums/session';

export interface AuditLog {
  (message: string): void;
  info(message: string): void;
  error(message: string): void;
}

/** Makes a function that writes audit lines with these tags and the given context's trace id. */
export function auditLog(
  modules: LoggerModule | LoggerModule[],
  traceContext?: SessionContext,
): AuditLog {
  const write = (message: string, marks?: { isInfo?: boolean; isError?: boolean }) =>
    audit({ modules, message, traceContext, ...marks });
  return Object.assign((message: string) => write(message), {
    info: (message: string) => write(message, { isInfo: true }),
    error: (message: string) => write(message, { isError: true }),
  });
}
