/**
 * An address up to and with its host; undefined when it isn't one of the web. React Native's own
 * `URL` would take "https://one.example/@two.example" for a page of two.example.
 */
export function getOrigin(address: string): string | undefined {
  const [, scheme, authority] = /^(https?:\/\/)([^/\\?#]+)/i.exec(address) ?? [];
  if (!authority) return undefined;
  return `${scheme}${authority.slice(authority.lastIndexOf('@') + 1)}`.toLowerCase();
}
