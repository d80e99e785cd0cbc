import { isAndroid } from '@/platform/os';
import { NativeNavigation } from '@/services/host/hostModules';

/** Gives control back to the host, which then closes the module's screen. */
export function leaveToHost(): void {
  if (isAndroid()) NativeNavigation.leaveCurrentActivity();
  else NativeNavigation.closeScreen();
}
