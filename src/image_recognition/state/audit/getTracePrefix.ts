import type { SessionContext } from '@/image_recognition/state/enums/SessionContext';
import { getIRTraceID } from '@/image_recognition/state/work/getIRTraceID';

/** The beginning of an audit line. */
export function getTracePrefix(context?: SessionContext): string {
  const traceId = getIRTraceID(context);
  return traceId ? `[${traceId}] ` : '';
}
