import type { PushMessenger } from '@/platform/cloud/PushMessenger';

/** Receives nothing: push messages don't reach a browser page. */
export const pushMessages: PushMessenger = {
  hasPermission: async () => false,
  requestPermission: async () => false,
  isRegistered: () => false,
  register: async () => {},
  getToken: async () => '',
  handleInForeground: () => {},
  handleInBackground: () => {},
};
