/** The text with its addresses cut at the "?": what follows lets anybody store a photo. */
export const withoutQuery = (text: string): string => text.replace(/\?\S*/g, '');

/** The text without the values of the address's query: a photo store may quote its signature. */
export function withoutSecrets(text: string, address: string): string {
  const [, query = ''] = address.split('?');
  const values = query.split('&').map((pair) => pair.slice(pair.indexOf('=') + 1));
  return values
    .flatMap((value) => [value, decode(value)])
    .filter(Boolean)
    .reduce((rest, value) => rest.replaceAll(value, '…'), text);
}

function decode(value: string): string {
  try {
    return decodeURIComponent(value);
  } catch {
    return '';
  }
}
