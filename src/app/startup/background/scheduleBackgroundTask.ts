import { EBackgroundTaskNames } from '@/app/startup/background/EBackgroundTaskNames';
import { backgroundFetch } from '@/platform/backgroundFetch';
import { Logger } from '@/services/host/hostModules';

export function scheduleBackgroundTask(): void {
  Logger.logDebug('scheduleBackgroundTask status:');
  backgroundFetch.scheduleTask({
    taskId: EBackgroundTaskNames.IR_MODULE,
    forceAlarmManager: true,
    delay: 15_000,
  });
}
