import { Logger } from '@/services/host/hostModules';

export const auditBackgroundTask = (message: string): void =>
  Logger.audit(message, '[BACKGROUND TASK]');
