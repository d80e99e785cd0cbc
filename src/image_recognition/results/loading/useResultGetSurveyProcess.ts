import { mapGetSurveyProcessResultDataToResult } from '@/image_recognition/results/loading/mapProcessResult';
import { NoResultError } from '@/image_recognition/results/loading/NoResultError';
import type { RecognitionResult } from '@/image_recognition/results/loading/RecognitionResult';
import { getSurveyProcessResult } from '@/image_recognition/survey/graphql/documents/getSurveyProcessResult';
import type { SurveyItem } from '@/image_recognition/survey/graphql/documents/SurveyItem';
import { query } from '@/image_recognition/survey/graphql/query';
import { delay } from '@/platform/delay';

/** Asks for a survey's result; throws `NoResultError` if there is none yet. */
async function querySurveyProcessResult(
  variables: SurveyItem,
  delayMs = 0,
): Promise<RecognitionResult> {
  if (delayMs > 0) await delay(delayMs);
  const { data } = await query({ document: getSurveyProcessResult, variables });
  if (!data.getSurveyProcessResult) throw new NoResultError();
  return mapGetSurveyProcessResultDataToResult(data);
}

const operations = { querySurveyProcessResult };

export const useResultGetSurveyProcess = () => operations;
