import type { SurveyRecord } from '@/database/schemas/imageRecognition';
import { now } from '@/services/dates/now';

const DAY_MS = 86_400_000;

/** The surveys that were finished at least so many days ago. */
export function getOldSurveys(surveys: readonly SurveyRecord[], days = 5): SurveyRecord[] {
  const latest = now().getTime() - days * DAY_MS;
  return surveys.filter(({ createdAt }) => createdAt && Date.parse(createdAt) <= latest);
}
