/**
 * Puts a blank between the number and the sign or currency that the service writes right before
 * the number.
 */
export function selloutDataFormat(value?: string | number | null): string {
  if (!value) return '';
  return String(value).replace(/^(\D*[^\d\s])\s*(?=\d)/, '$1 ');
}
