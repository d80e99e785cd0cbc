import { auditBackgroundTask } from '@/app/startup/background/auditBackgroundTask';
import { DefaultTaskParams } from '@/app/startup/background/DefaultTaskParams';
import { dispatchBackgroundTask } from '@/app/startup/background/dispatchBackgroundTask';
import { backgroundFetch } from '@/platform/backgroundFetch';

/** iOS: the module itself tells the scheduler what to run. */
export async function configureScheduler(): Promise<void> {
  const options = { ...DefaultTaskParams, enableHeadless: true };
  try {
    await backgroundFetch.configure(options, runTask, backgroundFetch.finish);
  } catch (error) {
    auditBackgroundTask(`Falha ao iniciar o agendador de tarefas: ${error}`);
  }
}

async function runTask(taskId: string): Promise<void> {
  auditBackgroundTask(`Running the configured scheduler handler: ${taskId}`);
  try {
    await dispatchBackgroundTask(taskId);
  } finally {
    backgroundFetch.finish(taskId);
  }
}
