import { getOrigin } from '@/platform/network/getOrigin';
import { WebviewInjectedProps } from '@/point_of_sale/lastVisit/webviewSettings';

/** What the page may ask of the module, by the names of the functions that it calls. */
export const PageRequest = {
  GET_ACCESS_TOKEN: 'getAccessToken',
  RENEW_ACCESS_TOKEN: 'handleRenewAccessToken',
} as const;

/**
 * Gives the page its access token. The script looks once more where it runs: a redirect can bring
 * another page while it is on its way.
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
