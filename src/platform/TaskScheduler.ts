/** What the user allows the app to do in the background, by the scheduler's own numbers. */
export enum SchedulerStatus {
  RESTRICTED = 0,
  DENIED = 1,
  AVAILABLE = 2,
}

export enum RequiredNetwork {
  NONE = 0,
}

export interface SchedulerOptions {
  /** Minutes. */
  minimumFetchInterval: number;
  forceAlarmManager: boolean;
  stopOnTerminate: boolean;
  startOnBoot: boolean;
  requiredNetworkType: RequiredNetwork;
  requiresCharging: boolean;
  requiresDeviceIdle: boolean;
  requiresBatteryNotLow: boolean;
  requiresStorageNotLow: boolean;
  enableHeadless?: boolean;
}

export interface ScheduledTask {
  taskId: string;
  forceAlarmManager: boolean;
  /** Milliseconds. */
  delay: number;
}

export interface HeadlessEvent {
  taskId: string;
  /** The scheduler's time for the task has run out. */
  timeout: boolean;
}

/** The phone's scheduler for work while the app is not in use. Each task must be finished. */
export interface TaskScheduler {
  status(): Promise<SchedulerStatus>;
  configure(
    options: SchedulerOptions,
    onEvent: (taskId: string) => void,
    /** The task ran out of time; it must be finished at once. */
    onTimeout: (taskId: string) => void,
  ): Promise<unknown>;
  scheduleTask(task: ScheduledTask): Promise<unknown>;
  finish(taskId: string): void;
  /** Android: the host runs the task by this name, without a screen. */
  registerHeadlessTask(name: string, task: (event: HeadlessEvent) => Promise<void>): void;
}
