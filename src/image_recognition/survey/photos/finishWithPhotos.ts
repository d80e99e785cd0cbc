import type { CapturedModule } from '@/image_recognition/state/records/CapturedModule';
import { trySettleFinishing } from '@/image_recognition/survey/photos/finishingNote';
import { savePhotos, type SavedPhoto } from '@/image_recognition/survey/photos/savePhotos';

/**
 * Moves the photos into the survey's folder and has its record stored. When either fails, or the
 * app ends on the way, the photos are where they were, for the next attempt.
 */
export const finishWithPhotos = <Result>(
  surveyId: string,
  modules: CapturedModule[],
  storeRecord: (photos: SavedPhoto[]) => Promise<Result>,
): Promise<Result> =>
  inTurn(async () => {
    const photos = await savePhotos(surveyId, modules);
    try {
      return await storeRecord(photos);
    } finally {
      await trySettleFinishing();
    }
  });

/** Settles a finishing that was cut off; needed at the start of the app and before a restore. */
export const settleInterruptedFinishing = (): Promise<void> => inTurn(trySettleFinishing);

let previous: Promise<unknown> = Promise.resolve();

/** The host can open the feature again while a survey is still finishing. */
function inTurn<Result>(work: () => Promise<Result>): Promise<Result> {
  const result = previous.then(work);
  previous = result.catch(() => undefined);
  return result;
}
