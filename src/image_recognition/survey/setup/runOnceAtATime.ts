import { createOrReturnSurveyUid } from '@/image_recognition/state/stores/createOrReturnSurveyUid';

/** While the operation runs, a further call for the same survey shares that run and its outcome. */
export function runOnceAtATime<Arguments extends unknown[], Result>(
  operation: (...args: Arguments) => Promise<Result>,
): (...args: Arguments) => Promise<Result> {
  const runs = new Map<string, Promise<Result>>();
  return (...args) => {
    const surveyUid = createOrReturnSurveyUid();
    const pending = runs.get(surveyUid);
    if (pending) return pending;

    const run = operation(...args).finally(() => runs.delete(surveyUid));
    runs.set(surveyUid, run);
    return run;
  };
}
