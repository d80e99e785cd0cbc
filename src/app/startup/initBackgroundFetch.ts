import { auditSchedulerStatus } from '@/app/startup/background/auditBackgroundTask';
import { configureScheduler } from '@/app/startup/background/configureScheduler';
import { registerBackgroundTask } from '@/app/startup/background/dispatchBackgroundTask';
import { EBackgroundTaskNames } from '@/app/startup/background/EBackgroundTaskNames';
import { mainHeadLessTask } from '@/app/startup/background/mainHeadLessTask';
import { scheduleBackgroundTask } from '@/app/startup/background/scheduleBackgroundTask';
import { backgroundFetch } from '@/platform/backgroundFetch';
import { isAndroid, isIOS } from '@/platform/os';

const EXTRA_TASK_DELAY_MS = 5_000;

/** Lets the phone send stored surveys while the app is not in use. */
export function initBackgroundFetch(): void {
  registerBackgroundTask();
  auditSchedulerStatus();

  if (isIOS()) {
    configureScheduler();
    setTimeout(scheduleBackgroundTask, EXTRA_TASK_DELAY_MS);
  }
  if (isAndroid()) {
    // eslint-disable-next-line no-console
    console.log('Registering HeadlessTask');
    backgroundFetch.registerHeadlessTask(EBackgroundTaskNames.IR_MODULE, mainHeadLessTask);
  }
}
