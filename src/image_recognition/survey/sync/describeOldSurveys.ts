import type { SurveyRecord } from '@/database/schemas/imageRecognition';
import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';
import { getOldSurveys } from '@/image_recognition/survey/sync/getOldSurveys';

/** Names for the log the surveys that wait for 5 days or longer: something must be holding them. */
export function describeOldSurveys(surveys: readonly SurveyRecord[]): string | undefined {
  const names = getOldSurveys(surveys).map(({ surveyPk, surveyUid }) =>
    surveyPk ? `SurveyPK: ${surveyPk}` : `SurveyUID:  ${surveyUid}`,
  );
  if (names.length === 0) return undefined;
  return `Total: ${names.length}. Details: ${stringifyForLog(names)} `;
}
