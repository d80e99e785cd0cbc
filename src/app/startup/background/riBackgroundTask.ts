import { initSurveysSync } from '@/image_recognition/survey/sync/initSurveysSync';
import { delay } from '@/platform/delay';

/** A phone stops an app that holds a background task for 30 seconds. */
const TIME_LIMIT_MS = 25_000;

/** Sends the stored surveys; ends when that is done, or when the time is up. */
export async function riBackgroundTask(): Promise<void> {
  await Promise.race([initSurveysSync(true), delay(TIME_LIMIT_MS)]);
}
