import { SchedulerStatus, type TaskScheduler } from '@/platform/TaskScheduler';

/** A browser page runs nothing once it is closed: no task ever comes. */
export const backgroundFetch: TaskScheduler = {
  status: async () => SchedulerStatus.DENIED,
  configure: async () => {},
  scheduleTask: async () => {},
  finish: () => {},
  registerHeadlessTask: () => {},
};
