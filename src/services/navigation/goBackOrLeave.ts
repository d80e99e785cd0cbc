import { leaveToHost } from '@/services/navigation/leaveToHost';

interface Navigation {
  isFocused(): boolean;
  canGoBack(): boolean;
  goBack(): void;
}

/** A back control that did nothing on a first screen would lock the user in. */
export function goBackOrLeave(navigation: Navigation, leave = leaveToHost): void {
  // A second press on a screen that is sliding out would take the screen below away as well.
  if (!navigation.isFocused()) return;
  if (navigation.canGoBack()) navigation.goBack();
  else leave();
}
