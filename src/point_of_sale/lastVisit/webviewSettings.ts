import { serviceUrl } from '@/platform/network/serviceUrl';
import { settings } from '@/platform/settings';

/** The name of the global object through which the last-visit page calls the module. */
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

/** Runs `leave` when the loaded page is the one that the last-visit page opens on closing. */
export function listenExitUrl(loadedAddress: string, leave: () => void): void {
  const [address] = loadedAddress.split(/[?#]/, 1);
  if (address === serviceUrl('http', settings.lastVisitExitUrl)) leave();
}
