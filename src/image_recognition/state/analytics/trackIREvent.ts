import type { MixPanelEvents } from '@/image_recognition/state/analytics/MixPanelEvents';
import { getVisitContext, UNKNOWN } from '@/image_recognition/state/analytics/visitContext';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';
import { getErrorMessage } from '@/services/getErrorMessage';
import { trackEvent } from '@/services/trackEvent';

type Properties = Record<string, unknown>;

interface IREvent {
  eventName: MixPanelEvents;
  properties?: Properties;
  /** Leaves the event out of the audit log. */
  ignoreAudit?: boolean;
}

/** Sends an event and its visit's ids to the host's analytics. Never throws. */
export function trackIREvent({ eventName, properties, ignoreAudit = false }: IREvent): void {
  try {
    const sent = enhancePropertiesWithExtraParams(properties);
    trackEvent(eventName, sent);
    if (ignoreAudit) return;
    auditLog(LoggerModules.IR_ANALYTICS).info(
      `Tracked event: ${eventName} with properties: ${stringifyForLog(sent)}`,
    );
  } catch (error) {
    auditLog(LoggerModules.IR_ANALYTICS).error(
      `Error tracking event: ${eventName} - ${getErrorMessage(error)}`,
    );
  }
}

/** Adds the visit's ids. In the analytics an id of 0 counts as unknown. */
export function enhancePropertiesWithExtraParams(properties?: Properties): Properties {
  const { RI_TRACE_ID, ...context } = getVisitContext();
  const known = Object.entries(context).map(([name, value]) => [name, value || UNKNOWN]);
  return { ...properties, RI_TRACE_ID, ...Object.fromEntries(known) };
}
