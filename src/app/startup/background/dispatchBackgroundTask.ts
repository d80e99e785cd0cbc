import { auditBackgroundTask } from '@/app/startup/background/auditBackgroundTask';
import { executeBackgroundTask } from '@/app/startup/background/executeBackgroundTask';
import { isValidTaskName } from '@/app/startup/background/isValidTaskName';
import { backgroundFetch } from '@/platform/backgroundFetch';

export async function dispatchBackgroundTask(taskId: string): Promise<void> {
  if (isValidTaskName(taskId)) {
    await executeBackgroundTask(taskId);
    return;
  }
  auditBackgroundTask(`Invalid Task Name: ${taskId}`);
  backgroundFetch.finish(taskId);
}
