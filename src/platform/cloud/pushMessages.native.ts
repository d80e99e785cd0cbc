import {
  AuthorizationStatus,
  getMessaging,
  getToken,
  hasPermission,
  isDeviceRegisteredForRemoteMessages,
  onMessage,
  registerDeviceForRemoteMessages,
  requestPermission,
  setBackgroundMessageHandler,
} from '@react-native-firebase/messaging';
import { PermissionsAndroid } from 'react-native';
import { isAndroid } from '@/platform/os';
import type { PushMessage, PushMessenger } from '@/platform/cloud/PushMessenger';

const { PERMISSIONS, RESULTS } = PermissionsAndroid;

export const pushMessages: PushMessenger = {
  hasPermission: async () =>
    isAndroid()
      ? PermissionsAndroid.check(PERMISSIONS.POST_NOTIFICATIONS)
      : (await hasPermission(getMessaging())) === AuthorizationStatus.AUTHORIZED,
  requestPermission: async () =>
    isAndroid()
      ? (await PermissionsAndroid.request(PERMISSIONS.POST_NOTIFICATIONS)) === RESULTS.GRANTED
      : (await requestPermission(getMessaging())) === AuthorizationStatus.AUTHORIZED,
  isRegistered: () => isDeviceRegisteredForRemoteMessages(getMessaging()),
  register: () => registerDeviceForRemoteMessages(getMessaging()),
  getToken: () => getToken(getMessaging()),
  handleInForeground: (handler) =>
    void onMessage(getMessaging(), (message) => handler(message as PushMessage)),
  handleInBackground: (handler) =>
    setBackgroundMessageHandler(getMessaging(), (message) => handler(message as PushMessage)),
};
