import type { NewSurveyRecord, ProductChangeRecord } from '@/database/schemas/imageRecognition';
import { changeSurvey } from '@/image_recognition/survey/repository/changeSurvey';

let lastCorrection: Promise<unknown> = Promise.resolve();

/**
 * Stores a promoter's corrections, in the order of the calls: `correct` gets the stored ones and
 * answers the new ones. False when there is no such survey; a failure of the store is thrown.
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
 * Screens don't wait for their corrections to be stored. Whoever reads a survey to send them awaits
 * this first, or the last ones would be missing.
 */
export const waitForCorrections = async (): Promise<void> => {
  await lastCorrection;
};
