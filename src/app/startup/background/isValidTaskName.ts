import { EBackgroundTaskNames } from '@/app/startup/background/EBackgroundTaskNames';

export const isValidTaskName = (name: string): boolean =>
  Object.values(EBackgroundTaskNames).includes(name);
