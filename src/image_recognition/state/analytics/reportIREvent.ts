import type { InstanaCustomEvents } from '@/image_recognition/state/analytics/InstanaCustomEvents';
import { getVisitContext, UNKNOWN } from '@/image_recognition/state/analytics/visitContext';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { Instana } from '@/platform/monitoring/Instana';
import { getErrorMessage } from '@/services/getErrorMessage';

interface Measurement {
  eventName: InstanaCustomEvents;
  /** The start in milliseconds since 1970. */
  startTime: number;
  /** The length of time in milliseconds. */
  duration: number;
  meta?: Record<string, string>;
}

/** Sends a measurement and its visit's ids to the monitoring agent. Never throws. */
export function reportIREvent({ eventName, startTime, duration, meta }: Measurement): void {
  try {
    const context = Object.entries(getVisitContext()).map(([name, value]) => [
      name,
      String(value ?? UNKNOWN),
    ]);
    Instana.reportEvent(eventName, {
      startTime,
      duration,
      meta: { ...meta, ...Object.fromEntries(context) },
    });
    auditLog(LoggerModules.IR_ANALYTICS).info(`Instana event reported: ${eventName}`);
  } catch (error) {
    auditLog(LoggerModules.IR_ANALYTICS).error(
      `Error reporting Instana event: ${eventName} - ${getErrorMessage(error)}`,
    );
  }
}
