/** Whether the user allows the app to work in the background, in the scheduler's own numbers. */
export enum SchedulerStatus {
  RESTRICTED = 0,
  DENIED = 1,
  AVAILABLE = 2,
}

export enum RequiredNetwork {
  NONE = 0,
}

export interface SchedulerOptions {
  /** The shortest time between two runs in minutes. */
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
  /** A length of time in milliseconds. */
  delay: number;
}

export interface HeadlessEvent {
  taskId: string;
  /** Whether the time that the system gives the task has run out. */
  timeout: boolean;
}

/** The phone's scheduler for work in the background. `finish` must be called for each task. */
export interface TaskScheduler {
  status(): Promise<SchedulerStatus>;
  configure(
    options: SchedulerOptions,
    onEvent: (taskId: string) => void,
    /** Called when the task's time has run out: the task has to be finished at once. */
    onTimeout: (taskId: string) => void,
  ): Promise<unknown>;
  scheduleTask(task: ScheduledTask): Promise<unknown>;
  finish(taskId: string): void;
  /** Registers the task that an Android host runs by this name, without a screen. */
  registerHeadlessTask(name: string, task: (event: HeadlessEvent) => Promise<void>): void;
}
