import { getOrigin } from '@/platform/network/getOrigin';
import { WebviewInjectedProps } from '@/point_of_sale/lastVisit/webviewSettings';

/** The requests that the page can send, named like the functions that it calls. */
export const PageRequest = {
  GET_ACCESS_TOKEN: 'getAccessToken',
  RENEW_ACCESS_TOKEN: 'handleRenewAccessToken',
} as const;

/**
 * Gives the page its access token. The script itself checks the origin again: a redirect can load
 * another page before the script runs.
 */
export function createPageScript(pageAddress: string, accessToken: string): string {
  const [origin, name, token] = [
    getOrigin(pageAddress),
    WebviewInjectedProps.interfaceName,
    accessToken,
  ].map((text) => JSON.stringify(text));
  return `
    if (window.location.origin === ${origin}) {
      window[${name}] = {
        ${PageRequest.RENEW_ACCESS_TOKEN}: function () {
          window.ReactNativeWebView.postMessage('${PageRequest.RENEW_ACCESS_TOKEN}');
        },
        ${PageRequest.GET_ACCESS_TOKEN}: function () {
          window.ReactNativeWebView.postMessage('${PageRequest.GET_ACCESS_TOKEN}');
          return ${token};
        }
      };
    }
    true;
  `;
}
