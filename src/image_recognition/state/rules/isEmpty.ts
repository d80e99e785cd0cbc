/** Whether a value is missing, a blank text, or an object or list without entries. */
export function isEmpty(value: unknown): boolean {
  if (value == null) return true;
  if (typeof value === 'string') return !value.trim();
  return typeof value === 'object' && Object.keys(value).length === 0;
}
