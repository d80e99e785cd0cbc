import type { PushMessenger } from '@/platform/PushMessenger';

/** No push message ever reaches a browser page. */
export const pushMessages: PushMessenger = {
  hasPermission: async () => false,
  requestPermission: async () => false,
  isRegistered: () => false,
  register: async () => {},
  getToken: async () => '',
  handleInForeground: () => {},
  handleInBackground: () => {},
};
