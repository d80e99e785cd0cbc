import { getBrowserPhone } from '@/platform/browserPhone';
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
export function pressHardwareBack(): boolean {
  // The system's dialog can only be closed by its own buttons.
  if (getBrowserPhone().alert) return true;
  // A window over the screen takes the press, as on a phone; in a browser it listens to Escape.
  if (globalThis.document?.querySelector('[role="dialog"][aria-modal="true"]')) {
    document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));
    return true;
  }
  return handlers.toReversed().some((handler) => handler());
}
