import type { SurveyRecord } from '@/database/schemas/imageRecognition';
import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';
import { getOldSurveys } from '@/image_recognition/survey/sync/getOldSurveys';

/** Lists surveys that have waited for 5 days or longer, for the log: something must be wrong. */
export function describeOldSurveys(surveys: readonly SurveyRecord[]): string | undefined {
  const names = getOldSurveys(surveys).map(({ surveyPk, surveyUid }) =>
    surveyPk ? `SurveyPK: ${surveyPk}` : `SurveyUID:  ${surveyUid}`,
  );
  if (names.length === 0) return undefined;
  return `Total: ${names.length}. Details: ${stringifyForLog(names)} `;
}
