import { DeviceEventEmitter, NativeModules } from 'react-native';
import type { HostBridge } from './contract';

export const hostBridge: HostBridge = {
  getModule: (name) => NativeModules[name] ?? undefined,
  listen: (eventName, handler) => {
    const subscription = DeviceEventEmitter.addListener(eventName, () => handler());
    return () => subscription.remove();
  },
};
