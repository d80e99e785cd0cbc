import type { ZodError } from 'zod';
import { Logger } from '@/services/host/hostModules';

/** The host's log is the only place that tells why a part of a screen is missing. */
export function auditUnreadable(what: string, { issues: [first] }: ZodError): void {
  const fault = [...first.path, first.message].join(': ');
  Logger.audit(`[RN] can't read ${what}; ${fault}`, 'REST_SERVICES');
}
