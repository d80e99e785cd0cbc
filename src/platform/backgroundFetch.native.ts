import { AppRegistry } from 'react-native';
import BackgroundFetch from 'react-native-background-fetch';
import type { TaskScheduler } from '@/platform/TaskScheduler';

export const backgroundFetch: TaskScheduler = {
  status: () => BackgroundFetch.status(),
  configure: (options, onEvent, onTimeout) =>
    BackgroundFetch.configure(options, onEvent, onTimeout),
  scheduleTask: (task) => BackgroundFetch.scheduleTask(task),
  finish: (taskId) => BackgroundFetch.finish(taskId),
  // The library registers under a fixed name of its own; the host calls the task by ours.
  registerHeadlessTask: (name, task) => AppRegistry.registerHeadlessTask(name, () => task),
};
