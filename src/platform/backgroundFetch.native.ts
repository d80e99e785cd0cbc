import { AppRegistry } from 'react-native';
import BackgroundFetch from 'react-native-background-fetch';
import type { TaskScheduler } from '@/platform/TaskScheduler';

export const backgroundFetch: TaskScheduler = {
  status: () => BackgroundFetch.status(),
  configure: (options, onEvent, onTimeout) =>
    BackgroundFetch.configure(options, onEvent, onTimeout),
  scheduleTask: (task) => BackgroundFetch.scheduleTask(task),
  finish: (taskId) => BackgroundFetch.finish(taskId),
  // The library's own function registers the task under a fixed name that the host doesn't use.
  registerHeadlessTask: (name, task) => AppRegistry.registerHeadlessTask(name, () => task),
};
