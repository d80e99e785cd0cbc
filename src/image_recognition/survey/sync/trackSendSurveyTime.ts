import type { SurveyRecord } from '@/database/schemas/imageRecognition';
import { InstanaCustomEvents } from '@/image_recognition/state/analytics/InstanaCustomEvents';
import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';
import { Instana } from '@/platform/monitoring/Instana';
import { now } from '@/services/dates/now';

/** Tells the monitoring agent and the log how long it took to send a survey. */
export function trackSendSurveyTime(
  { modules }: SurveyRecord,
  surveyPk: string,
  startTime: number,
  logInfo: (message: string) => void,
): void {
  const endTime = now().getTime();
  const duration = endTime - startTime;
  const meta = {
    surveyPk,
    jobsCount: String(modules.length),
    startTime: String(startTime),
    endTime: String(endTime),
    durationInMs: String(duration),
  };
  logInfo(stringifyForLog({ message: 'Survey send time', payload: meta }));
  Instana.reportEvent(InstanaCustomEvents.SURVEY_SYNC_TIME, { startTime, duration, meta });
}
