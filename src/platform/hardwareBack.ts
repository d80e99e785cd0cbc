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
  // Only its own buttons close the system's dialog.
  if (getBrowserPhone().alert) return true;
  // A window over the screen takes the press from it, as on a phone; in a browser it knows Escape.
  if (globalThis.document?.querySelector('[role="dialog"][aria-modal="true"]')) {
    document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));
    return true;
  }
  return handlers.toReversed().some((handler) => handler());
}
