import type { HardwareBackButton } from '@/platform/HardwareBackButton';

let handlers: (() => boolean)[] = [];

export const hardwareBack: HardwareBackButton = {
  observe: (handler) => {
    handlers.push(handler);
    return () => {
      handlers = handlers.filter((other) => other !== handler);
    };
  },
};

/** Plays a press of Android's back button; answers whether the module took it. */
export const pressHardwareBack = (): boolean => handlers.toReversed().some((handler) => handler());
