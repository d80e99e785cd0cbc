/** A copy of the record without its absent and null fields; their names are reported, if any. */
export function removeInvalidFieldsWithSummaryLog<Fields extends object>(
  record: Fields,
  report: (removed: string[]) => void,
): Partial<Fields> {
  const fields = Object.entries(record);
  const removed = fields.filter(([, value]) => value == null).map(([name]) => name);
  if (removed.length > 0) report(removed);
  return Object.fromEntries(fields.filter(([, value]) => value != null)) as Partial<Fields>;
}
