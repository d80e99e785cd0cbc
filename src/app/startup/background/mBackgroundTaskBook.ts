import { EBackgroundTaskNames } from '@/app/startup/background/EBackgroundTaskNames';
import { riBackgroundTask } from '@/app/startup/background/riBackgroundTask';

/** What runs for each task of the scheduler. */
export const mBackgroundTaskBook = new Map<string, () => Promise<void>>();

export function registerBackgroundTask(): void {
  Object.values(EBackgroundTaskNames).forEach((name) =>
    mBackgroundTaskBook.set(name, riBackgroundTask),
  );
}
