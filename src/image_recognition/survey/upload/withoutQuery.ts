/**
 * Cuts the text's addresses at the "?", because the part after that lets anybody upload a photo.
 */
export const withoutQuery = (text: string): string => text.replace(/\?\S*/g, '');

/** Removes the values of the address's query from the text, where a photo store may quote them. */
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
