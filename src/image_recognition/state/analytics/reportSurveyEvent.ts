import type { InstanaCustomEvents } from '@/image_recognition/state/analytics/InstanaCustomEvents';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { Instana } from '@/platform/monitoring/Instana';

/**
 * Tells the monitoring agent what the service has done with a survey. Never throws: after an error
 * here the app would send the survey again.
 */
export function reportSurveyEvent(eventName: InstanaCustomEvents, surveyPk: string): void {
  try {
    Instana.reportEvent(eventName, { meta: { surveyPk: surveyPk || 'N/A' } });
  } catch (error) {
    auditLog([LoggerModules.IR_SYNC, LoggerModules.IR_ANALYTICS]).error(
      `Error reporting ${eventName} for SurveyPK: ${surveyPk} - Error: ${error}`,
    );
  }
}
