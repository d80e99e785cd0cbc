const LOOPBACK = /^(localhost|127(\.\d{1,3}){3}|\[::1\])(:\d+)?$/i;

/**
 * The one rule for every address that the module speaks to: plain text never leaves this machine.
 * The address is a host with or without a path; a scheme that it brings along doesn't count.
 */
export function serviceUrl(protocol: 'http' | 'ws', address: string): string {
  const withoutScheme = address.replace(/^[a-z][a-z\d+.-]*:\/\//i, '');
  const [authority] = withoutScheme.split(/[/\\?#]/, 1);
  return `${protocol}${LOOPBACK.test(authority) ? '' : 's'}://${withoutScheme}`;
}
