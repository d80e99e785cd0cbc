import type { SessionContext } from '@/image_recognition/state/enums/session';
import { getIRTraceID } from '@/image_recognition/state/audit/getIRTraceID';

/** The beginning of an audit line: the trace id in brackets, if there is one. */
export function getTracePrefix(context?: SessionContext): string {
  const traceId = getIRTraceID(context);
  return traceId ? `[${traceId}] ` : '';
}
