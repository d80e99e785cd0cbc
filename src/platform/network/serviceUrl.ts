const LOOPBACK = /^(localhost|127(\.\d{1,3}){3}|\[::1\])(:\d+)?$/i;

/**
 * Gives every address its scheme: unencrypted requests go to this machine only.
 * A scheme that the address already has is replaced.
 */
export function serviceUrl(protocol: 'http' | 'ws', address: string): string {
  const withoutScheme = address.replace(/^[a-z][a-z\d+.-]*:\/\//i, '');
  const [authority] = withoutScheme.split(/[/\\?#]/, 1);
  return `${protocol}${LOOPBACK.test(authority) ? '' : 's'}://${withoutScheme}`;
}
