/** The service writes a sign or currency right before the number; people read it with a blank. */
export function selloutDataFormat(value?: string | number | null): string {
  if (!value) return '';
  const text = String(value);
  return /^\d/.test(text) ? text : `${text[0]} ${text.slice(1)}`;
}
