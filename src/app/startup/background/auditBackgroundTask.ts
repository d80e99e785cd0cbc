import { backgroundFetch } from '@/platform/backgroundFetch';
import { SchedulerStatus } from '@/platform/TaskScheduler';
import { Logger } from '@/services/host/hostModules';

export const auditBackgroundTask = (message: string): void =>
  Logger.audit(message, '[BACKGROUND TASK]');

export async function auditSchedulerStatus(): Promise<void> {
  auditBackgroundTask(describeStatus(await backgroundFetch.status()));
}

function describeStatus(status: SchedulerStatus): string {
  switch (status) {
    case SchedulerStatus.RESTRICTED:
      return 'Busca em segundo plano restrita';
    case SchedulerStatus.DENIED:
      return 'Busca em segundo plano negada';
    case SchedulerStatus.AVAILABLE:
      return `Busca em segundo plano habilitada: ${new Date()}`;
    default:
      return `Status desconhecido da busca em segundo plano: ${status}`;
  }
}
