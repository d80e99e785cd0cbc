import { Analytics, Logger } from '@/services/host/hostModules';
import { runInDevMode } from '@/services/runInDevMode';

/** Sends the event to the host's analytics; a failure is logged and never reaches the caller. */
export function trackEvent(eventName: string, properties: Record<string, unknown>): void {
  try {
    Analytics.track(eventName, properties);
    runInDevMode(() => {
      // eslint-disable-next-line no-console
      console.log(
        `[AnalyticsModule] Executed track for event ${eventName} with properties:`,
        properties,
      );
    });
  } catch (error) {
    logFailure(`[trackEvent] - [ERROR] - ${error}`);
  }
}

function logFailure(message: string): void {
  // eslint-disable-next-line no-console
  console.error(message);
  try {
    Logger.logErrorMessage(message, 'AnalyticsModule');
  } catch {
    // The console already has the message, and no screen may break because of an event.
  }
}
