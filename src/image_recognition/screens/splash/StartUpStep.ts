import { limitTime } from '@/image_recognition/screens/splash/limitTime';

const TIME_LIMIT_MS = 30_000;

/** Runs one piece of the start-up; fails when it takes too long or the promoter has left. */
export type StartUpStep = <Result>(work: () => Result | Promise<Result>) => Promise<Result>;

/**
 * Nothing of a session may be set after it has been closed: an item that is marked as open would
 * keep its stored survey from being sent.
 */
export const createStartUpStep =
  (hasLeft: () => boolean): StartUpStep =>
  (work) => {
    if (hasLeft()) return Promise.reject(new Error('The promoter has left'));
    return limitTime(TIME_LIMIT_MS, work);
  };
