import type { CloudCredentials } from '@/platform/cloud/DocumentCloud';
import { settings } from '@/platform/settings';

const { cloudProjectName, cloudCredentials } = settings;

/** The name under which the device knows the connection to the cloud project. */
export const firebaseConfig = { name: cloudProjectName };

export const firebaseCredentials: Record<'android' | 'ios', CloudCredentials> = {
  android: { ...cloudCredentials.android, projectId: cloudProjectName },
  ios: { ...cloudCredentials.ios, projectId: cloudProjectName },
};
