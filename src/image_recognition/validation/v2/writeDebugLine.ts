import { runInDevMode } from '@/services/runInDevMode';

/** All that the screen's unfinished actions do. */
export const writeDebugLine = (...line: unknown[]): void =>
  runInDevMode(() => {
    // eslint-disable-next-line no-console
    console.debug(...line);
  });
