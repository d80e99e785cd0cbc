/**
 * The service writes a sign or currency right before the number; people read it with a blank between
 * the two.
 */
export function selloutDataFormat(value?: string | number | null): string {
  if (!value) return '';
  return String(value).replace(/^(\D*[^\d\s])\s*(?=\d)/, '$1 ');
}
