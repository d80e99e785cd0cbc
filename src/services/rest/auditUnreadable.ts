import type { ZodError } from 'zod';
import { Logger } from '@/services/host/hostModules';

/** Without this line in the host's log, nothing tells why a part of a screen is missing. */
export function auditUnreadable(what: string, { issues: [first] }: ZodError): void {
  const fault = [...first.path, first.message].join(': ');
  Logger.audit(`[RN] can't read ${what}; ${fault}`, 'REST_SERVICES');
}
