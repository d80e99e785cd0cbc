/**
 * The scheme and host of a web address, or undefined for any other text. React Native's own
 * `URL` would take "https://one.example/@two.example" for a page of two.example.
 */
export function getOrigin(address: string): string | undefined {
  const [, scheme, authority] = /^(https?:\/\/)([^/\\?#]+)/i.exec(address) ?? [];
  if (!authority) return undefined;
  return `${scheme}${authority.slice(authority.lastIndexOf('@') + 1)}`.toLowerCase();
}
