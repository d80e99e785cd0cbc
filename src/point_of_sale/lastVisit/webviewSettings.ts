import { serviceUrl } from '@/platform/network/serviceUrl';
import { settings } from '@/platform/settings';

/** How the last-visit page and the module find each other; all of it is the page's to say. */
export const WebviewInjectedProps = {
  get interfaceName() {
    return settings.lastVisitInterfaceName;
  },
};

export const UrlHelper = {
  loadUrl(address: string, posId: number, distinctId: string): string {
    const query = settings.lastVisitQueryPattern
      .replace('{posId}', encodeURIComponent(posId))
      .replace('{distinctId}', encodeURIComponent(distinctId));
    return `${serviceUrl('http', address)}${address.includes('?') ? '&' : '?'}${query}`;
  },
};

/** Runs the action when the page that has loaded is the one by which the user leaves. */
export function listenExitUrl(loadedAddress: string, leave: () => void): void {
  const [address] = loadedAddress.split(/[?#]/, 1);
  if (address === serviceUrl('http', settings.lastVisitExitUrl)) leave();
}
