import type { NewSurveyRecord, ProductChangeRecord } from '@/database/schemas/imageRecognition';
import { changeSurvey } from '@/image_recognition/survey/repository/changeSurvey';

let lastCorrection: Promise<unknown> = Promise.resolve();

/**
 * Stores a promoter's corrections in the order of the calls. `correct` gets a survey's stored
 * corrections and answers all that it should have now. False when there is no such survey; a
 * failure of the store is thrown.
 */
export function correctSurvey(
  surveyId: string,
  correct: (products: ProductChangeRecord[]) => NonNullable<NewSurveyRecord['products']>,
): Promise<boolean> {
  const correction = lastCorrection.then(() =>
    changeSurvey(surveyId, ({ products }) => ({ products: correct(products) })),
  );
  lastCorrection = correction.catch(() => undefined);
  return correction;
}

/**
 * Waits until all corrections are stored, which screens don't do. Call this before you read a
 * survey to send its corrections, or the last ones may be missing.
 */
export const waitForCorrections = async (): Promise<void> => {
  await lastCorrection;
};
