import { RequiredNetwork, type SchedulerOptions } from '@/platform/TaskScheduler';

export const DefaultTaskParams: SchedulerOptions = {
  minimumFetchInterval: 15,
  forceAlarmManager: false,
  stopOnTerminate: false,
  startOnBoot: true,
  requiredNetworkType: RequiredNetwork.NONE,
  requiresCharging: false,
  requiresDeviceIdle: false,
  requiresBatteryNotLow: false,
  requiresStorageNotLow: false,
};

export { DefaultTaskParams as taskConfig };
