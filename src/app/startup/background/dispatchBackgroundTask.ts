import { auditBackgroundTask } from '@/app/startup/background/auditBackgroundTask';
import {
  EBackgroundTaskNames,
  isValidTaskName,
} from '@/app/startup/background/EBackgroundTaskNames';
import { riBackgroundTask } from '@/app/startup/background/riBackgroundTask';
import { backgroundFetch } from '@/platform/backgroundFetch';

/** The function that runs for each task of the scheduler, by the task's name. */
export const mBackgroundTaskBook = new Map<string, () => Promise<void>>();

export function registerBackgroundTask(): void {
  Object.values(EBackgroundTaskNames).forEach((name) =>
    mBackgroundTaskBook.set(name, riBackgroundTask),
  );
}

export async function dispatchBackgroundTask(taskId: string): Promise<void> {
  if (isValidTaskName(taskId)) {
    await executeBackgroundTask(taskId);
    return;
  }
  auditBackgroundTask(`Invalid Task Name: ${taskId}`);
  backgroundFetch.finish(taskId);
}

export async function executeBackgroundTask(taskId: string): Promise<void> {
  const task = mBackgroundTaskBook.get(taskId);
  auditBackgroundTask('executeBackgroundTask');
  if (task) await task();
  // eslint-disable-next-line no-console
  else console.error(`No background task is registered for ${taskId}`);
}
