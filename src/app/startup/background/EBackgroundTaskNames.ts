import { settings } from '@/platform/settings';

/** The prefix and the name that the scheduler's library uses in the names of its tasks. */
const SCHEDULER_PREFIX = 'com.transistorsoft';
const SCHEDULER_NAME = 'react-native-background-fetch';
const HOST_TASK = `${settings.hostPackageId}.IR_MODULE`;

export const EBackgroundTaskNames = {
  MAIN_TASK: `${SCHEDULER_PREFIX}.${SCHEDULER_NAME}`,
  IR_MODULE: `${SCHEDULER_PREFIX}.${HOST_TASK}`,
  ANDROID_MAIN_TASK: SCHEDULER_NAME,
  ANDROID_IR_MODULE: HOST_TASK,
};

export const isValidTaskName = (name: string): boolean =>
  Object.values(EBackgroundTaskNames).includes(name);
