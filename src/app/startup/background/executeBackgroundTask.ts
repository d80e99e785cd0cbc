import { auditBackgroundTask } from '@/app/startup/background/auditBackgroundTask';
import { mBackgroundTaskBook } from '@/app/startup/background/mBackgroundTaskBook';

export async function executeBackgroundTask(taskId: string): Promise<void> {
  const task = mBackgroundTaskBook.get(taskId);
  auditBackgroundTask('executeBackgroundTask');
  if (task) await task();
  // eslint-disable-next-line no-console
  else console.error(`No background task is registered for ${taskId}`);
}
