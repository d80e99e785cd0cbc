import { AppRegistry } from 'react-native';
import BackgroundFetch from 'react-native-background-fetch';
import type { TaskScheduler } from '@/platform/TaskScheduler';

export const backgroundFetch: TaskScheduler = {
  status: () => BackgroundFetch.status(),
  configure: (options, onEvent, onTimeout) =>
    BackgroundFetch.configure(options, onEvent, onTimeout),
  scheduleTask: (task) => BackgroundFetch.scheduleTask(task),
  finish: (taskId) => BackgroundFetch.finish(taskId),
  // Not the library's own function, which registers under a fixed name: the host calls the task by
  // ours.
  registerHeadlessTask: (name, task) => AppRegistry.registerHeadlessTask(name, () => task),
};
