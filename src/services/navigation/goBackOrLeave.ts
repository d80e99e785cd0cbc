import { leaveToHost } from '@/services/navigation/leaveToHost';

interface Navigation {
  isFocused(): boolean;
  canGoBack(): boolean;
  goBack(): void;
}

/** On a feature's first screen there is nothing to go back to, so the module closes. */
export function goBackOrLeave(navigation: Navigation, leave = leaveToHost): void {
  // A second press, while this screen slides out, would close the screen below as well.
  if (!navigation.isFocused()) return;
  if (navigation.canGoBack()) navigation.goBack();
  else leave();
}
