import type { SurveyItem } from '@/image_recognition/survey/graphql/documents/SurveyItem';
import { queryExpectedShelfCount } from '@/image_recognition/survey/graphql/documents/queryExpectedShelfCount';
import { query } from '@/image_recognition/survey/graphql/query';

/** How many modules the service expects for the survey item, if it knows. */
export async function executeGetExpectedShelfCount(
  variables: SurveyItem,
): Promise<number | undefined> {
  const { data } = await query({ document: queryExpectedShelfCount, variables });
  return data.getExpectedShelfCount ?? undefined;
}
