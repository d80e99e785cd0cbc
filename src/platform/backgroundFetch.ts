import { SchedulerStatus, type TaskScheduler } from '@/platform/TaskScheduler';

/** Runs no task: a closed browser page can't work in the background. */
export const backgroundFetch: TaskScheduler = {
  status: async () => SchedulerStatus.DENIED,
  configure: async () => {},
  scheduleTask: async () => {},
  finish: () => {},
  registerHeadlessTask: () => {},
};
