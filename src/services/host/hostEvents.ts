import { hostBridge } from '@/services/host/hostBridge';
import type { NativeEventType } from '@/services/host/NativeEventType';

/** Runs the handler at every such event of the host until the returned function is called. */
export const listen = (eventName: NativeEventType, handler: () => void): (() => void) =>
  hostBridge.listen(eventName, handler);
