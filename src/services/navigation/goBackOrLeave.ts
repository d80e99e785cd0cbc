import { leaveToHost } from '@/services/navigation/leaveToHost';

interface Navigation {
  canGoBack(): boolean;
  goBack(): void;
}

/** A back control that did nothing on a first screen would lock the user in. */
export function goBackOrLeave(navigation: Navigation, leave = leaveToHost): void {
  if (navigation.canGoBack()) navigation.goBack();
  else leave();
}
