import { auditBackgroundTask } from '@/app/startup/background/auditBackgroundTask';
import { dispatchBackgroundTask } from '@/app/startup/background/dispatchBackgroundTask';
import { backgroundFetch } from '@/platform/backgroundFetch';
import type { HeadlessEvent } from '@/platform/TaskScheduler';

/** Android runs this in the background, without any screen. */
export async function mainHeadLessTask({ taskId, timeout }: HeadlessEvent): Promise<void> {
  auditBackgroundTask(`[HeadlessTask] ${timeout ? 'TIMEOUT' : 'start'}: ${taskId}`);
  try {
    if (!timeout) await dispatchBackgroundTask(taskId);
  } finally {
    backgroundFetch.finish(taskId);
  }
}
