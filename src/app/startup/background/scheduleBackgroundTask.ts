import { auditBackgroundTask } from '@/app/startup/background/auditBackgroundTask';
import { EBackgroundTaskNames } from '@/app/startup/background/EBackgroundTaskNames';
import { backgroundFetch } from '@/platform/backgroundFetch';
import { Logger } from '@/services/host/hostModules';

export function scheduleBackgroundTask(): void {
  Logger.logDebug('scheduleBackgroundTask status:');
  const scheduling = backgroundFetch.scheduleTask({
    taskId: EBackgroundTaskNames.IR_MODULE,
    forceAlarmManager: true,
    delay: 15_000,
  });
  // iOS refuses to schedule tasks for an app without the permission.
  Promise.resolve(scheduling).catch((error) =>
    auditBackgroundTask(`Falha ao agendar a tarefa: ${error}`),
  );
}
